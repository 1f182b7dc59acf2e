import { PrepaidCheckoutLayout, type PrepaidPaymentProps } from './PrepaidCheckoutLayout';
import {
  PrepaidPromotionCheckoutContent,
  type PrepaidPromotionCheckoutContentProps,
} from './PrepaidPromotionCheckoutContent';

type PrepaidPromotionCheckoutNewProps = PrepaidPaymentProps & PrepaidPromotionCheckoutContentProps;

/** Washes or plans in advance, what the customer puts on their invoice, and the buttons to buy them at the counter. */
export function PrepaidPromotionCheckoutNew({
  itemsContent,
  discount,
  discountsLabel,
  appliedGiftCardStates,
  handleApplyGiftCardToInvoice,
  handleRemoveGiftCardFromInvoice,
  setUseWalletBalance,
  useWalletBalance,
  ...payment
}: PrepaidPromotionCheckoutNewProps) {
  return (
    <PrepaidCheckoutLayout {...payment}>
      <PrepaidPromotionCheckoutContent
        itemsContent={itemsContent}
        invoice={payment.invoice}
        loadingInvoice={payment.loadingInvoice}
        discount={discount}
        discountsLabel={discountsLabel}
        appliedGiftCardStates={appliedGiftCardStates}
        handleApplyGiftCardToInvoice={handleApplyGiftCardToInvoice}
        handleRemoveGiftCardFromInvoice={handleRemoveGiftCardFromInvoice}
        setUseWalletBalance={setUseWalletBalance}
        useWalletBalance={useWalletBalance}
      />
    </PrepaidCheckoutLayout>
  );
}
