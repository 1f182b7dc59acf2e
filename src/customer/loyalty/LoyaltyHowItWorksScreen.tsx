import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { EBrandingImage } from '@/common';
import { openWebBrowserAsync, TEST_IDS, useZudTheme, useZudThemeContext } from '@/core';
import { useTermsAndHelpLink } from '@/features/support/useTermsAndHelpLink';
import { EkText, OldZudFooter, PressableButton, useAction, ZudInformationalScreenLayout } from '@/ui';
import { useLoyaltyDynamicText } from './useLoyaltyDynamicText';

export function LoyaltyHowItWorksScreen() {
  const { images } = useZudThemeContext();
  const texts = useLoyaltyDynamicText();
  return (
    <ZudInformationalScreenLayout
      bannerImageUrl={images[EBrandingImage.LoyaltyHowItWorksBanner].uri}
      title={texts.LOYALTY_HOW_IT_WORKS_TITLE}
      body={texts.LOYALTY_HOW_IT_WORKS_BODY}
      bodyPaddingHorizontal={24}
    >
      <OldZudFooter>
        <LoyaltyTermsAndConditions />
      </OldZudFooter>
    </ZudInformationalScreenLayout>
  );
}

function LoyaltyTermsAndConditions() {
  const { colors } = useZudTheme();
  const [link, loading] = useTermsAndHelpLink('LOYALTY_TERMS_OF_SERVICE');
  const open = useAction(openWebBrowserAsync, 'We could not open the terms. Please try again.');

  if (loading && !link) {
    return <ActivityIndicator testID={TEST_IDS.LoyaltyTermsAndConditions_ActivityIndicator} size={20} />;
  }
  return (
    <View testID={TEST_IDS.LoyaltyTermsAndConditions_View} style={styles.terms}>
      <PressableButton onPress={() => link?.url__c && open.run(link.url__c)} style={styles.link}>
        <EkText style={[styles.text, { color: colors.primaryDark }]}>TERMS AND CONDITIONS</EkText>
      </PressableButton>
    </View>
  );
}

const styles = StyleSheet.create({
  terms: { width: '100%' },
  link: { minHeight: 44, justifyContent: 'center' },
  text: { fontWeight: '800', letterSpacing: 1.4, textAlign: 'center' },
});
