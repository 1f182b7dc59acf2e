import { useEffect, useEffectEvent } from 'react';
import { ERefundMethod } from '@/attendant/refunds/ERefundMethod';
import { RefundTransactionModal } from '@/attendant/refunds/RefundTransactionModal';
import { useGetRefundSummary } from '@/attendant/refunds/useGetRefundSummary';
import { useSubmitRefund } from '@/attendant/refunds/useSubmitRefund';
import { goToAttendantHome } from '@/attendant/routes/goToAttendantHome';
import { toCents } from '@/common';
import { useModal } from '@/core';
import { useRefundPayment } from '@/features/checkout/paying/captured/useRefundPayment';
import { getPaymentGateway, type PastWash } from './pastWash';

interface RefundOfPastWashProps {
  wash: PastWash;
  method: ERefundMethod;
  onClose: () => void;
}

/** Asks anew at each opening what is left to refund: a colleague may have given some of it back. */
export function RefundOfPastWash({ wash, method, onClose }: RefundOfPastWashProps) {
  const { confirm } = useModal();
  const { getRefundSummary } = useRefundPayment();
  const summary = useGetRefundSummary(wash.stripe_invoice_id);
  const { amountPaid = 0, amountRefunded = 0, minimumRefundAmount = 0, isSyncing = false } = summary.data ?? {};
  const paymentId =
    method === ERefundMethod.Credit ? (wash.transaction?.payment_id ?? summary.data?.paymentIntentId) : undefined;
  const isPaymentSyncing = method === ERefundMethod.Credit && !paymentId;

  useRepeatWhile(isSyncing || isPaymentSyncing, () => summary.retry({ setLoading: false }));

  const { submitRefund, loading } = useSubmitRefund({
    paymentMethod: method,
    paymentGateway: getPaymentGateway(wash),
    paymentId,
    invoiceId: wash.stripe_invoice_id,
    mobileUserActivityId: wash.id,
    locationId: wash.location.external_id__c,
    amountRefunded,
    onSuccess() {
      onClose();
      confirm({
        headerText: 'Refund Successful',
        message: 'Your refund was processed successfully.',
        confirmText: 'Confirm',
        showCancel: false,
        onConfirm: goToAttendantHome,
      });
    },
    async isOutdated() {
      const present = await getRefundSummary(String(wash.stripe_invoice_id));
      const isChanged = present.isSyncing || toCents(present.amountRefunded) !== toCents(amountRefunded);
      if (isChanged) summary.setData(present);
      return isChanged;
    },
    async findOutcome(before) {
      // Nothing more is refunded until it's known how things stand.
      summary.setData(null);
      const present = await summary.reload();
      return toCents(present.amountRefunded) > toCents(before);
    },
  });

  return (
    <RefundTransactionModal
      submitLoading={loading}
      summaryLoading={summary.loading}
      summaryFailed={!summary.data}
      retrySummary={() => summary.retry()}
      onDismiss={onClose}
      onProcessRefund={submitRefund}
      previouslyRefunded={amountRefunded}
      originalTransactionAmount={amountPaid}
      minimumRefundAmount={minimumRefundAmount}
      originalTransactionPaymentMethod={method}
      isRefundSyncing={isSyncing}
      isPaymentSyncing={isPaymentSyncing}
    />
  );
}

/** Every few seconds, and for two minutes at most. */
function useRepeatWhile(condition: boolean, step: () => unknown) {
  const run = useEffectEvent(step);
  useEffect(() => {
    if (!condition) return;
    const end = Date.now() + LONGEST_MS;
    const timer = setInterval(() => {
      if (Date.now() > end) clearInterval(timer);
      else run();
    }, PAUSE_MS);
    return () => clearInterval(timer);
  }, [condition]);
}

const PAUSE_MS = 6000;
const LONGEST_MS = 120_000;
