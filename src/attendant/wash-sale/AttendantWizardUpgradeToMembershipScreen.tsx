import { Image } from 'react-native';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { AttendantWizardLayout } from '@/attendant/wizard/layout/AttendantWizardLayout';
import { EBrandingImage, EConfigurableText } from '@/common';
import { useConfigurableText, useZudThemeContext } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { ZudButtonWide, ZudContainer } from '@/ui';
import { useNavAfterRetailWashSelection } from './nextSteps';
import { useAcceptMembership } from './useAcceptMembership';

/** Offers a membership to whoever has chosen a single wash. */
export function AttendantWizardUpgradeToMembershipScreen() {
  const { washType } = useGetWashContext().washSelections;
  const { locationWashTypes } = useAttendantWizardContext();
  const text = useConfigurableText();
  const { images } = useZudThemeContext();
  const acceptMembership = useAcceptMembership();
  const goOnWithWash = useNavAfterRetailWashSelection();

  const ofSite = washType && locationWashTypes[washType.external_id__c];
  const uri =
    washType?.washTypePrices?.[0]?.become_member_upsell_image ||
    washType?.become_a_member_upsell_image_url ||
    images[EBrandingImage.BecomeAMember].uri;

  return (
    <AttendantWizardLayout
      headerKey={EConfigurableText.AmWizardMembershipUpgradeHeader}
      subheaderKey={EConfigurableText.AmWizardMembershipUpgradeNoWashTypeUpsellText}
      subheaderOverride={ofSite?.conversion_text || washType?.plan_up_sell_text || undefined}
      footerContent={
        <ZudContainer gap={4} width="100%">
          <ZudButtonWide
            buttonType="filled"
            colorType="accent"
            label={text(EConfigurableText.AmWizardMembershipUpgradeYesOption, 'Yes, Membership')}
            onPress={acceptMembership}
          />
          <ZudButtonWide
            buttonType="outlined"
            colorType="accent"
            label={text(EConfigurableText.AmWizardMembershipUpgradeNoOption, 'No, Single Wash')}
            onPress={() => goOnWithWash()}
          />
        </ZudContainer>
      }
    >
      <Image source={{ uri }} resizeMode="contain" style={{ flex: 1 }} />
    </AttendantWizardLayout>
  );
}
