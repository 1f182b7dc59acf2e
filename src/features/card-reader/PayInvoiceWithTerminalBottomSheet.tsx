import { use, useRef, useState } from 'react';
import { useModal } from '@/core';
import type { ReaderPaymentProps } from '@/features/checkout/counter/CounterContext';
import { PaymentNotice } from '@/features/checkout/paying/PaymentNotice';
import { EPaymentSheetStatus } from '@/features/payment-methods/EPaymentSheetStatus';
import { BottomSheetContext } from '@/ui';
import { BottomSheetWithCardReader } from './BottomSheetWithCardReader';
import { ECardReadStatus } from './ECardReadStatus';
import { EProcessPaymentStatus } from './EProcessPaymentStatus';
import type { ProcessPaymentResult } from './ProcessPaymentResult';
import { useStripeTerminalContext } from './StripeTerminalContext';

/** Takes the money for an invoice with the card reader, in the app's sheet. */
export function PayInvoiceWithTerminalBottomSheet({
  payBy,
  handleManualPayment,
  handlePaymentWithReader,
}: ReaderPaymentProps) {
  const { connectedReader, cancelReadCard, processStripeTerminalPayment } = useStripeTerminalContext();
  const { closeBottomSheetModal } = use(BottomSheetContext);
  const { showError, close } = useModal();
  const [cardReadStatus, setCardReadStatus] = useState(
    connectedReader ? ECardReadStatus.scanCard : ECardReadStatus.readerNotConnected,
  );
  // Whether the invoice is paid once the latest attempt has ended.
  const latestAttempt = useRef(Promise.resolve(false));
  /** How many attempts in a row have ended with a notice. */
  const notices = useRef(0);
  /** Whether staff may still be reading why an earlier card didn't pay. */
  const hasFailed = useRef(false);

  const pay = async () => {
    let reading: ProcessPaymentResult | undefined;
    const { status, invoice } = await payBy({
      by: 'card',
      isReader: true,
      async collect(due, hold, isStillWanted) {
        reading = await processStripeTerminalPayment(due.metadata, due, isStillWanted);
        if (reading.finalizedInvoice) hold(reading.finalizedInvoice);
        if (reading.notice) throw reading.notice;
        return SHEET_STATUS[reading.status];
      },
    });
    const isPaid = status === EPaymentSheetStatus.Paid;
    // Nobody has to worry any more, or to ask for the money again.
    if (isPaid && hasFailed.current) close();
    hasFailed.current = !isPaid;
    notices.current = 0;
    setCardReadStatus(isPaid ? ECardReadStatus.paymentScanSuccess : ECardReadStatus.paymentScanFail);
    handlePaymentWithReader({ ...reading, status, invoice: isPaid ? invoice : undefined });
    return isPaid;
  };

  const fail = (error: unknown) => {
    const hasNotice = error instanceof PaymentNotice;
    hasFailed.current = true;
    notices.current = hasNotice ? notices.current + 1 : 0;
    // Offline one notice would follow another, and no one could get past them to another way to pay.
    if (notices.current > 1) closeBottomSheetModal();
    else setCardReadStatus(ECardReadStatus.paymentScanFail);
    // A notice says more than that the card was refused.
    if (hasNotice) showError(error.message);
    handlePaymentWithReader({ status: hasNotice ? EPaymentSheetStatus.Canceled : EPaymentSheetStatus.Error });
    return false;
  };

  const captureWithReader = () => {
    latestAttempt.current = latestAttempt.current.then(isPaid => isPaid || pay().catch(fail));
    return latestAttempt.current;
  };

  const captureManually = async () => {
    await cancelReadCard();
    closeBottomSheetModal();
    // The card may have been charged in this very moment.
    if (!(await latestAttempt.current)) await handleManualPayment();
  };

  return (
    <BottomSheetWithCardReader
      loading={false}
      connectedReader={connectedReader}
      cardReadStatus={cardReadStatus}
      setCardReadStatus={setCardReadStatus}
      cancelReadCard={cancelReadCard}
      captureWithReader={captureWithReader}
      captureManually={captureManually}
      closeAndProceed={async () => closeBottomSheetModal()}
    />
  );
}

const SHEET_STATUS: Record<EProcessPaymentStatus, EPaymentSheetStatus> = {
  [EProcessPaymentStatus.Success]: EPaymentSheetStatus.Paid,
  [EProcessPaymentStatus.InvoicePaid]: EPaymentSheetStatus.Paid,
  [EProcessPaymentStatus.Canceled]: EPaymentSheetStatus.Canceled,
  [EProcessPaymentStatus.Failed]: EPaymentSheetStatus.Error,
};
