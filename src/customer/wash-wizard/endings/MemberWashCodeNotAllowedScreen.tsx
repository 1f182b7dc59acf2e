import { Image, ScrollView, View } from 'react-native';
import { EBrandingImage, EConfigurableText } from '@/common';
import { useConfigurableText, useZudTheme, useZudThemeContext } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { EkLocationImage, EkText } from '@/ui';

/** For members at a site where only an attendant may give them their wash. */
export function MemberWashCodeNotAllowedScreen() {
  const { colors } = useZudTheme();
  const text = useConfigurableText();
  const { wizardLocation } = useGetWashContext();
  const { uri } = useZudThemeContext().images[EBrandingImage.MemberWashCodeNotAllowed];
  if (!wizardLocation) return <SomethingWentWrongScreen />;
  const details = text(
    EConfigurableText.MemberWashCodeNotAllowedDetails,
    'Please see an attendant for help.',
    'mayBeEmpty',
  );

  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1, backgroundColor: colors.primaryBackground }}>
      <EkLocationImage location={wizardLocation} />
      <View style={{ alignItems: 'center', gap: 24, padding: 24 }}>
        <EkText.Bold role="heading" size={22} style={{ textAlign: 'center' }}>
          {text(
            EConfigurableText.MemberWashCodeNotAllowedHeader,
            'Need Help Redeeming Your Membership Wash?',
            details && 'mayBeEmpty',
          )}
        </EkText.Bold>
        {!!uri && <Image source={{ uri }} resizeMode="contain" style={{ width: 168, height: 168 }} />}
        <EkText size={18} style={{ textAlign: 'center' }}>
          {details}
        </EkText>
      </View>
    </ScrollView>
  );
}
