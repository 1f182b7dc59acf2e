import type { CashDrawerRecord } from '@/attendant/counter/drawers/CashDrawerRecord';
import { useGetCashDrawersAtLocation } from '@/attendant/counter/drawers/useGetCashDrawersAtLocation';
import { type ZudAction, ZudModal, ZudNoteCard } from '@/ui';
import { ERefundMethod } from './ERefundMethod';
import { MissingFields } from './MissingFields';
import { RefundTransactionModalForm } from './RefundTransactionModalForm';
import { RefundTransactionModalSkeleton } from './RefundTransactionModalSkeleton';
import { getRefundableCents, type RefundAmounts } from './refundAmounts';
import type { RefundValues } from './useSubmitRefund';

interface RefundTransactionModalProps extends RefundAmounts {
  submitLoading: boolean;
  summaryLoading: boolean;
  /** The summary isn't there, and couldn't be loaded. */
  summaryFailed: boolean;
  retrySummary: () => unknown;
  onDismiss: () => void;
  onProcessRefund: (values: RefundValues, drawer?: CashDrawerRecord) => unknown;
  originalTransactionPaymentMethod: ERefundMethod;
  /** An earlier refund is still on its way. */
  isRefundSyncing: boolean;
  /** The payment itself is. */
  isPaymentSyncing: boolean;
}

export function RefundTransactionModal({
  submitLoading,
  summaryLoading,
  summaryFailed,
  retrySummary,
  onDismiss,
  onProcessRefund,
  originalTransactionPaymentMethod: method,
  isRefundSyncing,
  isPaymentSyncing,
  ...amounts
}: RefundTransactionModalProps) {
  const { cashDrawers, loading: loadingDrawers } = useGetCashDrawersAtLocation();
  const isCash = method === ERefundMethod.Cash;
  const hasNoDrawers = isCash && !loadingDrawers && !cashDrawers?.length;

  const cancel: ZudAction = {
    label: 'Cancel',
    mode: 'secondary-action-outlined',
    disabled: submitLoading,
    onPress: onDismiss,
  };
  const goBack: ZudAction = { label: 'Go Back', mode: 'principal-action', disabled: submitLoading, onPress: onDismiss };
  const submit: ZudAction = { label: 'Submit Refund', mode: 'principal-action', loading: submitLoading };
  const submitForm = ({ cashDrawer, ...values }: RefundValues) =>
    onProcessRefund(values, isCash ? cashDrawers?.find(({ id }) => id === cashDrawer) : undefined);

  const getContent = () => {
    if (summaryLoading) {
      const body = <RefundTransactionModalSkeleton originalPaymentMethod={method} />;
      return { body, actions: [cancel, { ...submit, disabled: true }] };
    }
    if (summaryFailed) {
      const tryAgain: ZudAction = { label: 'Try Again', mode: 'principal-action', onPress: retrySummary };
      return { body: <ZudNoteCard {...NOTES.failed} />, actions: [cancel, tryAgain] };
    }
    if (isRefundSyncing) return { body: <ZudNoteCard {...NOTES.refundSyncing} />, actions: [goBack] };
    if (isPaymentSyncing) return { body: <ZudNoteCard {...NOTES.paymentSyncing} />, actions: [goBack] };
    if (!getRefundableCents(amounts)) return { body: <ZudNoteCard {...NOTES.nothingLeft} />, actions: [goBack] };
    const submitButtonConfig = {
      submitFormAction: submitForm as (values: object) => unknown,
      checkIsDirty: false,
      disabled: submitLoading || hasNoDrawers,
    };
    return {
      body: (
        <RefundTransactionModalForm
          {...amounts}
          method={method}
          cashDrawers={cashDrawers ?? []}
          loadingDrawers={loadingDrawers}
          hasNoDrawers={hasNoDrawers}
          disabled={submitLoading}
        />
      ),
      actions: [cancel, { ...submit, submitButtonConfig }],
      notice: <MissingFields isCash={isCash} />,
    };
  };
  const { body, actions, notice } = getContent();

  return (
    <ZudModal
      visible
      width="large"
      padding={4}
      gap={4}
      header={{ titleText: 'Refund Transaction' }}
      notice={notice}
      actionsConfig={{ actions }}
    >
      {body}
    </ZudModal>
  );
}

const NOTES = {
  failed: {
    colorType: 'error',
    icon: 'alert',
    header: 'Refund Options Not Loaded',
    body: 'We could not load what can be refunded. Please check your connection and try again.',
  },
  refundSyncing: {
    colorType: 'success',
    icon: 'sync',
    header: 'Previous Refund Syncing',
    body: 'A previous refund on this transaction is still syncing with our payment provider. Please come back in a few moments to view refund options.',
  },
  paymentSyncing: {
    colorType: 'success',
    icon: 'sync',
    header: 'Payment Syncing',
    body: 'This payment is still syncing with our payment provider. Please come back in a few moments to issue a refund.',
  },
  nothingLeft: {
    colorType: 'warning',
    icon: 'information-outline',
    header: 'No Refund Available',
    body: 'This transaction has already been fully refunded, so no amount is available to refund.',
  },
} as const;
