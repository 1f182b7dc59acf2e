import { ScrollView, View } from 'react-native';
import { EBrandingImage, EConfigurableText } from '@/common';
import { EkAutoScaledImage, TEST_IDS, useConfigurableText, useZudTheme, useZudThemeContext } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useAccountPickerBottomSheetCustomerApp } from '@/customer/accounts/useAccountPickerBottomSheetCustomerApp';
import { VehicleDetailsOld } from '@/customer/garage/VehicleDetailsOld';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { openWashTab } from '@/customer/routes/openWashTab';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useAttendantModePersonalAccountWarning } from '@/features/accounts/useAttendantModePersonalAccountWarning';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { ESelectMode } from '@/features/garage/ESelectMode';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useGuestVehicle } from '@/features/vehicles/useGuestVehicle';
import { EkBanner, useGetDeviceType, ZudButtonWide } from '@/ui';

/** For account holders without a plan: they join, or pay for the one wash. */
export function NoSubscriptionContent() {
  const { colors } = useZudTheme();
  const { images } = useZudThemeContext();
  const { width, height } = useGetDeviceType();
  const { isChargePerVehicle } = useAccountData();

  return (
    <ScrollView
      testID={TEST_IDS.NonMemberWashScreen_ScrollView_Ancestor}
      style={{ backgroundColor: colors.surface }}
      contentContainerStyle={{ flexGrow: 1, alignItems: 'center', paddingBottom: 24, gap: 16 }}
    >
      {isChargePerVehicle ? (
        <SwappableVehicle />
      ) : (
        <EkBanner testID={TEST_IDS.NonMemberWashScreen_EkBanner} style={{ height: height * 0.15 || 70 }} />
      )}
      <EkAutoScaledImage
        testID={TEST_IDS.NonMemberWashScreen_EkAutoScaledImage}
        source={images[EBrandingImage.BecomeAMember]}
        // On a low window the buttons below it would be out of view.
        width={Math.min(width, 600, 0.5 * height)}
      />
      <View
        testID={TEST_IDS.NonMemberWashScreen_View_Container}
        style={{ width: '90%', maxWidth: 300, alignItems: 'stretch', gap: 12 }}
      >
        <JoinButton />
        <PayPerWashButton />
        <AlreadyMemberButton />
      </View>
    </ScrollView>
  );
}

function SwappableVehicle() {
  const { selectedVehicle } = useGarageContext();
  const guestVehicle = useGuestVehicle();
  const navigation = useRootNavigation();
  return (
    <View style={{ width: '100%' }}>
      <VehicleDetailsOld
        garageVehicle={selectedVehicle ?? guestVehicle}
        perspective="ThreeQuarterFull"
        actionIcon="swap-horizontal-circle"
        actionText="SWAP"
        onPress={() =>
          navigation.navigate(ERootScreens.GarageRoot, {
            screen: EGarageScreens.Initial,
            params: { selectMode: ESelectMode.GoBack },
          })
        }
      />
    </View>
  );
}

function JoinButton() {
  const text = useConfigurableText();
  const navigation = useRootNavigation();
  const warnStaff = useAttendantModePersonalAccountWarning();
  return (
    <ZudButtonWide
      testID={TEST_IDS.NonMemberWashScreen_EkButton_ShowAttendantAccountWarning}
      label={text(EConfigurableText.JoinButton, 'Join Now')}
      onPress={() =>
        warnStaff(() => navigation.navigate(ERootScreens.PlanRoot, { screen: 'Plan Sign Up', params: undefined }))
      }
    />
  );
}

function PayPerWashButton() {
  const text = useConfigurableText();
  return (
    <ZudButtonWide
      testID={TEST_IDS.NonMemberWashScreen_EkButton_PayPerWashDyn}
      buttonType="outlined"
      colorType="primary"
      label={text(EConfigurableText.WashScreenPayPerWashButton, 'Pay Per Wash')}
      onPress={() => openWashTab('FindLocation')}
    />
  );
}

/** For whoever looks at the wrong one of their accounts. */
function AlreadyMemberButton() {
  const { accounts, selectedAccountId } = useAccountsContext();
  const { openAccountPickerWithEdit } = useAccountPickerBottomSheetCustomerApp();
  const isMemberElsewhere = accounts?.some(
    ({ external_id__c, isMemberAccount }) => isMemberAccount && external_id__c !== selectedAccountId,
  );
  return (
    isMemberElsewhere && (
      <ZudButtonWide
        testID={TEST_IDS.NonMemberWashScreen_EkButton_AlreadyMemberPicker}
        buttonType="text"
        label="Already a member?"
        onPress={() => openAccountPickerWithEdit({ onlyPrimary: false })}
      />
    )
  );
}
