import { useNavigation } from '@react-navigation/native';
import { useGiftCardPurchaseContext } from '@/features/gift-cards/purchase/GiftCardPurchaseContext';
import { GiftCardRecipientInformationForm } from './GiftCardRecipientInformationForm';

/** The step before the payment. */
export function GiftCardRecipientInfoScreenGlobal() {
  const { purchaseSelections, mergePurchaseSelections, goToPaymentScreen } = useGiftCardPurchaseContext();
  const { goBack } = useNavigation();
  return (
    <GiftCardRecipientInformationForm
      purchaseSelections={purchaseSelections}
      onUpdate={mergePurchaseSelections}
      onSubmit={goToPaymentScreen}
      onCancel={goBack}
    />
  );
}
