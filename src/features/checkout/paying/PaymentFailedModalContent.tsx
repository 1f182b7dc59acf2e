import { StyleSheet, View } from 'react-native';
import { EConfigurableText } from '@/common';
import { EkLoadingScreen, LottiePlayer, useConfigurableText } from '@/core';
import type { AnimationDocument } from '@/sdk/animation';
import { EkRichText } from '@/ui';
import { getCardRefusalMessage } from './cardRefusals';

interface PaymentFailedModalContentProps {
  /** While the animations load. */
  loading: boolean;
  /** The payment provider's error code. */
  code?: string | null;
  declineCode?: string | null;
  animationSource?: AnimationDocument;
}

/** Says why a card was refused, as far as that is known. */
export function PaymentFailedModalContent({
  loading,
  code,
  declineCode,
  animationSource,
}: PaymentFailedModalContentProps) {
  const text = useConfigurableText();
  if (loading) return <EkLoadingScreen />;

  const message =
    getCardRefusalMessage(code) ??
    getCardRefusalMessage(declineCode) ??
    text(EConfigurableText.CreditCardErrorMessage, COMMON_REASONS);

  return (
    <View>
      {animationSource && <LottiePlayer source={animationSource} style={styles.animation} />}
      <EkRichText html={message} />
    </View>
  );
}

const COMMON_REASONS =
  '<h3 class="ql-align-center">The payment could not be processed for one of the following reasons:</h3>' +
  "<ul><li>Insufficient funds</li><li>Blocked by the customer's bank</li>" +
  '<li>Card flagged as potentially fraudulent</li></ul>';

const styles = StyleSheet.create({
  animation: { width: 90, height: 90, alignSelf: 'center' },
});
