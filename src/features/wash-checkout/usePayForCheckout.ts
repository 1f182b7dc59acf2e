import { type Invoice, isPaid } from '@/common';
import { EPurchaseType, useErrorHandler } from '@/core';
import type { OnCashPayment, ReaderPaymentOutcome } from '@/features/checkout/counter/CounterContext';
import { useCashPayment } from '@/features/checkout/counter/useCashPayment';
import { useReaderOrSheet } from '@/features/checkout/counter/useReaderOrSheet';
import type { InvoiceHolder } from '@/features/checkout/invoices/InvoiceHolder';
import type { PaymentCard } from '@/features/checkout/invoices/useInvoiceEndpoints';
import { getPaymentMessage, PaymentNotice } from '@/features/checkout/paying/PaymentNotice';
import { PAYMENT_ERROR } from '@/features/checkout/paying/paymentErrors';
import { useLogPurchaseOnce } from '@/features/checkout/paying/useLogPurchaseOnce';
import { usePaymentFailedModal } from '@/features/checkout/paying/usePaymentFailedModal';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { RedemptionRequest } from '@/features/checkout/wash-selection/RedemptionRequest';
import { EPaymentSheetStatus } from '@/features/payment-methods/EPaymentSheetStatus';
import { useOneAtATime } from '@/ui';
import type { CheckoutAnswer, RemoteWashPurchase } from './CheckoutAnswer';
import { describeRedemption, type WashPayment, type WashSale } from './describeRedemption';
import { useCheckoutApi } from './useCheckoutApi';

interface PayForCheckoutOptions extends WashSale, Pick<InvoiceHolder, 'payBy' | 'payInvoice'> {
  invoice?: Invoice | null;
  validateAndRedeemWash: (
    request: RedemptionRequest,
    invoice: Invoice,
    terminalPaymentCard?: PaymentCard | null,
  ) => Promise<CheckoutAnswer | undefined>;
  /** Only where washes are sold away from the site. */
  onRemoteWashPaid?: (purchase: RemoteWashPurchase) => unknown;
  /** Where a card payment leads that has come to nothing. */
  onPaymentFailed: () => unknown;
}

/**
 * Takes the money for a wash, and then gets the wash. When that fails after the payment, the next attempt takes no money
 * again: it only gets the wash.
 */
export function usePayForCheckout({
  invoice,
  payBy,
  payInvoice,
  validateAndRedeemWash,
  onRemoteWashPaid,
  onPaymentFailed,
  ...sale
}: PayForCheckoutOptions) {
  const wash = useGetWashContext();
  const payWithReaderOrSheet = useReaderOrSheet();
  const payCash = useCashPayment(payBy);
  const { validateRemoteWashPayment } = useCheckoutApi();
  const logPurchaseOnce = useLogPurchaseOnce(EPurchaseType.CarWash);
  const showPaymentFailed = usePaymentFailedModal();
  const handleError = useErrorHandler();
  const { isBusy: paying, run } = useOneAtATime();

  const describeWash = (payment: WashPayment) => describeRedemption(wash, sale, payment);

  const getWash = async (payment: WashPayment) => {
    logPurchaseOnce(payment.invoice);
    const request = describeWash(payment);
    if (wash.isRemoteWash) onRemoteWashPaid?.(await validateRemoteWashPayment(request));
    else await validateAndRedeemWash(request, payment.invoice, payment.terminalPaymentCard);
  };

  const getPaidWash = (payment: WashPayment) =>
    getWash(payment).catch(error => handleError(error, 'Something went wrong. Please contact support.'));

  /** What a sale can't do without. */
  const checkSale = () => {
    // What is paid needs no more than to be handed over.
    if (!wash.washData && !isPaid(invoice)) throw new Error('Wash wizard data is not available.');
    if (!invoice) throw new Error('Invoice does not exist.');
  };

  const takeCard = async () => {
    checkSale();
    const payment = await payInvoice(undefined, wash.wizardLocation);
    if (payment.status === EPaymentSheetStatus.Error) throw new Error('The payment has failed');
    return payment;
  };

  const payByCard = () =>
    run(() =>
      takeCard().then(
        ({ status, invoice: paid, paidBy }) =>
          status === EPaymentSheetStatus.Paid ? getPaidWash({ invoice: paid, paidBy }) : undefined,
        (error: Error) => {
          handleError(error, error.message || PAYMENT_ERROR);
          // Perhaps the wash is paid. The next attempt finds out, and gets the wash.
          if (!(error instanceof PaymentNotice)) onPaymentFailed();
        },
      ),
    );

  const finishWithReader = ({
    status,
    invoice: paid,
    paymentCard,
    paymentIntentId,
    ...refusal
  }: ReaderPaymentOutcome) =>
    run(() => {
      if (status === EPaymentSheetStatus.Error) return showPaymentFailed(refusal);
      if (status !== EPaymentSheetStatus.Paid || !paid) return undefined;
      return getPaidWash({ invoice: paid, paymentIntentId, terminalPaymentCard: paymentCard });
    });

  return {
    paying,

    async handleCheckout() {
      // Paying by card says what is missing.
      if (!invoice || !wash.washData) return payByCard();
      return payWithReaderOrSheet({
        invoice,
        handleManualPayment: payByCard,
        handlePaymentWithReader: finishWithReader,
        payBy,
      });
    },

    handleCashPayment: (...cash: Parameters<OnCashPayment>) =>
      run(async () => {
        if (!invoice) return handleError(new Error('Invoice does not exist.'), 'Error finalizing cash payment');
        return getPaidWash({ invoice: await payCash(...cash), paidBy: 'cash' });
      }).catch(error => handleError(error, getPaymentMessage(error, 'Error finalizing cash payment'))),
  };
}
