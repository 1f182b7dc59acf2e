import { ScrollView, StyleSheet, View } from 'react-native';
import { EConfigurableText, ELottieAnimations } from '@/common';
import {
  EkLoadingScreen,
  LottiePlayer,
  useAnimationContext,
  useConfigurableText,
  useImpersonationModeHelpers,
} from '@/core';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import { EkText, ZudButtonWide } from '@/ui';

/** The operator has locked the account. */
export function FradulantPhoneScreen({ goBack }: { goBack: () => void }) {
  const { animationsKeyed, loading } = useAnimationContext();
  const { isUserImpersonateMode } = useImpersonationModeHelpers();
  const configurableText = useConfigurableText();
  const explanation = configurableText(EConfigurableText.LockedAccountText);
  const animation = animationsKeyed[ELottieAnimations.Error]?.sourceJson;
  if (loading) return <EkLoadingScreen />;

  return (
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.screen}>
      {animation && (
        <View style={styles.animation}>
          <LottiePlayer source={animation} loop={false} />
        </View>
      )}
      <EkText.Bold accessibilityRole="header" size={22} style={styles.text}>
        {configurableText(EConfigurableText.LockedAccountHeader, 'Your account is locked', explanation && 'mayBeEmpty')}
      </EkText.Bold>
      <EkText size={16} style={styles.text}>
        {explanation || 'Please contact us.'}
      </EkText>
      <ZudButtonWide
        label={
          isUserImpersonateMode ? 'Go back' : configurableText(EConfigurableText.LockedAccountButton, 'Go to sign in')
        }
        onPress={goBack}
      />
      <NeedAssistanceComponent />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 440,
    alignSelf: 'center',
    justifyContent: 'center',
    gap: 20,
    paddingHorizontal: 20,
  },
  animation: { height: 180 },
  text: { textAlign: 'center' },
});
