import { useErrorHandler, useModal, useOwnedState } from '@/core';
import type { OnCashPayment, ReaderPaymentOutcome } from '@/features/checkout/counter/CounterContext';
import { useCashPayment } from '@/features/checkout/counter/useCashPayment';
import { useReaderOrSheet } from '@/features/checkout/counter/useReaderOrSheet';
import type { InvoiceHolder } from '@/features/checkout/invoices/InvoiceHolder';
import type { PaymentCard } from '@/features/checkout/invoices/useInvoiceEndpoints';
import { getPaymentMessage } from '@/features/checkout/paying/PaymentNotice';
import { PAYMENT_ERROR } from '@/features/checkout/paying/paymentErrors';
import { usePaymentFailedModal } from '@/features/checkout/paying/usePaymentFailedModal';
import type { useSaleAfterPayment } from '@/features/checkout/unclaimed/useSaleAfterPayment';
import { EPaymentSheetStatus } from '@/features/payment-methods/EPaymentSheetStatus';
import { useOneAtATime } from '@/ui';

interface CounterSale extends Pick<InvoiceHolder, 'invoice' | 'payBy' | 'payInvoice'> {
  /** What follows the payment. */
  sale: ReturnType<typeof useSaleAfterPayment>;
  /** What staff read who press without an invoice. */
  noInvoiceError: string;
  /** Keeps a card that is typed in at the lane from being saved. */
  disableSavePaymentMethod?: boolean;
}

/** The ways in which staff are paid over the counter: the reader, a card that is typed in, cash. */
export function useCounterSale({
  invoice,
  payInvoice,
  sale: { isProcessingPayment, processPaymentWithStatus, claimPayment },
  noInvoiceError,
  disableSavePaymentMethod = false,
  ...holder
}: CounterSale) {
  const { showError } = useModal();
  const handleError = useErrorHandler();
  const payWithReaderOrSheet = useReaderOrSheet();
  const showPaymentFailed = usePaymentFailedModal('Try Again');
  const [terminalPaymentCard, setTerminalPaymentCard] = useOwnedState<PaymentCard | null | undefined>(
    invoice?.id,
    undefined,
  );
  const { isBusy, run } = useOneAtATime();
  const payBy: typeof holder.payBy = way => claimPayment(() => holder.payBy(way));
  const takeCash = useCashPayment(payBy);

  const fail = (message: string) => (error: unknown) => handleError(error, getPaymentMessage(error, message));

  const payWithPaymentSheet = () =>
    run(async () => {
      const { status } = await claimPayment(() => payInvoice({ disableSavePaymentMethod }));
      await processPaymentWithStatus(status);
    }).catch(fail(PAYMENT_ERROR));

  const payWithCardReader = async ({ status, paymentCard, ...refusal }: ReaderPaymentOutcome) => {
    if (status === EPaymentSheetStatus.Error) return showPaymentFailed(refusal);
    if (status === EPaymentSheetStatus.Paid) setTerminalPaymentCard(paymentCard);
    await processPaymentWithStatus(status);
  };

  return {
    isProcessingPayment: isBusy || isProcessingPayment,
    /** The one that was read, for the receipt. */
    terminalPaymentCard,
    payWithPaymentSheet,
    payWithCardReader,

    /** By card. */
    async processPayment() {
      if (!invoice) return showError(noInvoiceError);
      await payWithReaderOrSheet({
        invoice,
        handleManualPayment: payWithPaymentSheet,
        handlePaymentWithReader: payWithCardReader,
        payBy,
      });
    },

    async handleCashPayment(...cash: Parameters<OnCashPayment>) {
      if (!invoice) throw new Error('Invoice does not exist.');
      // Where nothing is due there is nothing to put into the drawer.
      if (!invoice.amount_due) return payWithPaymentSheet();
      await run(async () => {
        await takeCash(...cash);
        await processPaymentWithStatus(EPaymentSheetStatus.Paid);
      }).catch(fail('Error finalizing cash payment'));
    },
  };
}
