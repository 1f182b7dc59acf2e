import { PromoCodeResultModal, type PromoCodeResultModalProps, ResultMessage } from './PromoCodeResultModal';

export type InvalidPromoCode = { message: string; onTryAnother: () => void; onCancel: () => void };

export function PromoCodeInvalidModal({
  message,
  onTryAnother,
  onCancel,
  ...modal
}: PromoCodeResultModalProps & InvalidPromoCode) {
  return (
    <PromoCodeResultModal
      {...modal}
      icon="close-circle"
      iconColor="error"
      title="Invalid Promo Code"
      filledButton={{ label: 'Try Another Code', onPress: onTryAnother }}
      outlinedButton={{ label: 'Cancel', onPress: onCancel }}
    >
      <ResultMessage>{message}</ResultMessage>
    </PromoCodeResultModal>
  );
}
