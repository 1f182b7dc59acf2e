import { PromoCodeResultModal, type PromoCodeResultModalProps, ResultMessage } from './PromoCodeResultModal';

export type IneligibleWashType = { message?: string; onGoBack: () => void; onContinueAtFullPrice: () => void };

export function PromoCodeIneligibleWashTypeModal({
  message = "This wash type isn't eligible for this promo code.",
  onGoBack,
  onContinueAtFullPrice,
  ...modal
}: PromoCodeResultModalProps & IneligibleWashType) {
  return (
    <PromoCodeResultModal
      {...modal}
      icon="alert-circle"
      iconColor="warning"
      title="Wash Type Not Eligible"
      filledButton={{ label: 'Go Back', onPress: onGoBack }}
      outlinedButton={{ label: 'Continue at Full Price', onPress: onContinueAtFullPrice }}
    >
      <ResultMessage>{message}</ResultMessage>
    </PromoCodeResultModal>
  );
}
