import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EConfigurableText } from '@/common';
import { ELoaderOptions, LottiePlayer, useAnimationContext, useBrandingContext, useConfigurableText } from '@/core';
import { EkText, EkTitle, ZudButtonWide, ZudFooter, ZudPage } from '@/ui';

export function ZendeskSuccessScreen() {
  const { goBack } = useNavigation();
  const { info } = useBrandingContext();
  const animation = useAnimationContext().animationsKeyed[ELoaderOptions.Success]?.sourceJson;
  const text = useConfigurableText();
  const thanks = text(
    EConfigurableText.HelpTicketSubmittedBody,
    'Thank you for submitting your ticket. Someone from the [BusinessName] support team will respond to you shortly.',
    'mayBeEmpty',
  );

  return (
    <ZudPage
      footer={{
        children: (
          <ZudFooter>
            <ZudButtonWide buttonType="filled" colorType="accent" label="Continue" onPress={goBack} />
          </ZudFooter>
        ),
      }}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.animation}>{animation && <LottiePlayer source={animation} loop={false} />}</View>
        <EkTitle role="heading" style={styles.text}>
          {text(EConfigurableText.HelpTicketSubmittedHeader, 'Ticket Submitted')}
        </EkTitle>
        <EkText size={16} style={styles.text}>
          {thanks.replace('[BusinessName]', () => info?.name || 'ZUD')}
        </EkText>
      </ScrollView>
    </ZudPage>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  animation: { width: 90, height: 90 },
  text: { maxWidth: 400, textAlign: 'center' },
});
