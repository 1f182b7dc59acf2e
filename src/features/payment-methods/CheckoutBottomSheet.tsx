import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheetContext, EkText, useAction, ZudButtonWide } from '@/ui';
import { EPaymentSheetStatus } from './EPaymentSheetStatus';
import { ESetupIntentStrategy } from './ESetupIntentStrategy';
import { SETUP_FAILED, useSetupIntents } from './useSetupIntents';

/** Staff save the card of the customer before them. */
export function CheckoutBottomSheet({ onSuccessfulCapture }: { onSuccessfulCapture?: () => void }) {
  const { closeBottomSheetModal } = use(BottomSheetContext);
  const { openSetupIntentPaymentSheet } = useSetupIntents();

  const captureManually = useAction(async () => {
    closeBottomSheetModal();
    const { status } = await openSetupIntentPaymentSheet({ strategy: ESetupIntentStrategy.Stripe });
    if (status === EPaymentSheetStatus.Paid) onSuccessfulCapture?.();
  }, SETUP_FAILED);

  return (
    <View style={styles.sheet}>
      <EkText.Bold role="heading" size={20} style={styles.title}>
        Capture Card and Checkout
      </EkText.Bold>
      <ZudButtonWide
        buttonType="filled"
        label="Capture Card Manually"
        disabled={captureManually.isBusy}
        onPress={() => captureManually.run()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: 20, paddingBottom: 32, gap: 20 },
  title: { textAlign: 'center' },
});
