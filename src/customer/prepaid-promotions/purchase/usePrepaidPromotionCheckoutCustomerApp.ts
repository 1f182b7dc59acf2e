import { EEndpointType, EPrepaidPromotionType } from '@/common';
import { EPurchaseType, useApi, useErrorHandler, useModal } from '@/core';
import { usePrepaidPromotionsNavigation } from '@/customer/routes/stackNavigations';
import { getPaymentMessage } from '@/features/checkout/paying/PaymentNotice';
import { PAYMENT_ERROR } from '@/features/checkout/paying/paymentErrors';
import { EPaymentSheetStatus } from '@/features/payment-methods/EPaymentSheetStatus';
import { PREPAID_PROMOTION_PURCHASE_ERROR } from '@/features/prepaid-promotions/purchase/purchaseError';
import { usePrepaidPlanPurchaseApi } from '@/features/prepaid-promotions/purchase/usePrepaidPlanPurchaseApi';
import { usePrepaidPromotionCheckoutGlobal } from '@/features/prepaid-promotions/purchase/usePrepaidPromotionCheckoutGlobal';
import { useWashWalletContext } from '@/features/wash-wallet/WashWalletContext';
import { goBackToPreviousStack, useOneAtATime } from '@/ui';
import { usePrepaidPromotionPurchaseContext } from './PrepaidPromotionPurchaseContext';

/** Takes the payment, and gets what was bought. */
export function usePrepaidPromotionCheckoutCustomerApp() {
  const { promotionType, invoice, payInvoice, handleCheckoutComplete } = usePrepaidPromotionPurchaseContext();
  const { post } = useApi(EEndpointType.User, 'prepaid-wash-promotions');
  const plans = usePrepaidPlanPurchaseApi();
  const { getWashWalletBalance } = useWashWalletContext();
  const { showError, actionComplete, updateActionComplete, close } = useModal();
  const handleError = useErrorHandler();
  const navigation = usePrepaidPromotionsNavigation();
  const payment = useOneAtATime();

  const isWash = promotionType === EPrepaidPromotionType.Wash;
  const purchase = usePrepaidPromotionCheckoutGlobal({
    invoice,
    purchaseType: isWash ? EPurchaseType.PrepaidWash : EPurchaseType.PrepaidPlan,
    seller: EEndpointType.User,
    getPurchase: (invoiceId, options) =>
      isWash ? post('purchase', { invoiceId }, options) : plans.getPurchase(invoiceId, options),
    onSuccess() {
      getWashWalletBalance();
      handleCheckoutComplete();
      goBackToPreviousStack(navigation);
    },
    onError: showError,
  });

  const showProgress = () =>
    actionComplete({ submitting: true, successTextButton: 'Success', successAction: close, errorAction: close });

  const pay = async () => {
    if (!invoice) return showError(PREPAID_PROMOTION_PURCHASE_ERROR);
    showProgress();
    // The payment sheet would lie below.
    const { status } = await purchase.claimPayment(() => payInvoice({ onReadyToPresent: close }));
    if (status === EPaymentSheetStatus.Canceled) return close();
    showProgress();
    await purchase.processPaymentWithStatus(status);
    // An error that is shown by now stays.
    updateActionComplete({ submitting: false, successTextTitle: 'Purchase complete' });
  };

  return {
    isProcessingPayment: payment.isBusy || purchase.isProcessingPayment,
    processPayment: () => payment.run(pay).catch(error => handleError(error, getPaymentMessage(error, PAYMENT_ERROR))),
  };
}
