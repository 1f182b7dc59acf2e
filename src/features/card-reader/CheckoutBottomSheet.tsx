import { use, useState } from 'react';
import type { CardCaptureProps } from '@/features/payment-methods/CardCaptureContext';
import { EPaymentSheetStatus } from '@/features/payment-methods/EPaymentSheetStatus';
import { ESetupIntentStrategy } from '@/features/payment-methods/ESetupIntentStrategy';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import { SETUP_FAILED, useSetupIntents } from '@/features/payment-methods/useSetupIntents';
import { BottomSheetContext, useAction } from '@/ui';
import { BottomSheetWithCardReader } from './BottomSheetWithCardReader';
import { ECardReadStatus } from './ECardReadStatus';
import { useStripeTerminalContext } from './StripeTerminalContext';

/** Staff save the card of the customer before them. */
export function CheckoutBottomSheet({ onSuccessfulCapture }: CardCaptureProps) {
  const { connectedReader, addCustomerCard, cancelReadCard } = useStripeTerminalContext();
  const { closeBottomSheetModal } = use(BottomSheetContext);
  const { refreshUserPaymentInformation } = usePaymentMethodsContext();
  const { openSetupIntentPaymentSheet } = useSetupIntents();
  const [loading, setLoading] = useState(false);
  const [cardReadStatus, setCardReadStatus] = useState(
    connectedReader ? ECardReadStatus.scanCard : ECardReadStatus.readerNotConnected,
  );

  const captureManually = useAction(async () => {
    await cancelReadCard();
    closeBottomSheetModal();
    const { status } = await openSetupIntentPaymentSheet({ strategy: ESetupIntentStrategy.Stripe });
    if (status === EPaymentSheetStatus.Paid) onSuccessfulCapture?.();
  }, SETUP_FAILED);

  const closeAndProceed = async () => {
    setLoading(true);
    await refreshUserPaymentInformation();
    closeBottomSheetModal();
    onSuccessfulCapture?.();
    setLoading(false);
  };

  return (
    <BottomSheetWithCardReader
      loading={loading}
      connectedReader={connectedReader}
      cardReadStatus={cardReadStatus}
      setCardReadStatus={setCardReadStatus}
      cancelReadCard={cancelReadCard}
      captureWithReader={async () =>
        setCardReadStatus(
          (await addCustomerCard()) ? ECardReadStatus.paymentScanSuccess : ECardReadStatus.paymentScanFail,
        )
      }
      captureManually={captureManually.run}
      closeAndProceed={closeAndProceed}
    />
  );
}
