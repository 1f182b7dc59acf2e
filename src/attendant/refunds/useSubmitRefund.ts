import type { CashDrawerRecord } from '@/attendant/counter/drawers/CashDrawerRecord';
import { EErrorId, EPaymentGateway, ERefundFailReson, type ERefundReason } from '@/common';
import { ApiUtility, ErrorUtility, OutcomeUnknownError, sendOnce, useModal } from '@/core';
import { useRefundPayment } from '@/features/checkout/paying/captured/useRefundPayment';
import { useOneAtATime } from '@/ui';
import { ERefundMethod } from './ERefundMethod';

export interface RefundValues {
  /** Only for cash. */
  cashDrawer?: number;
  /** In dollars. */
  refundAmount: number;
  refundReason: ERefundReason;
  comment: string;
}

interface RefundOptions {
  paymentMethod?: ERefundMethod;
  paymentGateway?: EPaymentGateway | null;
  /** The payment provider's. */
  paymentId?: string | null;
  invoiceId?: string | null;
  mobileUserActivityId: number;
  /** The site's external id. */
  locationId?: string | null;
  onSuccess: () => unknown;
  /** What had gone back when the form was opened, in dollars. */
  amountRefunded: number;
  /** Tells whether money has gone back since the form was opened: a colleague may settle the same complaint. */
  isOutdated: () => Promise<boolean>;
  /** Tells whether more has gone back than that: the answer was lost. */
  findOutcome: (amountRefunded: number) => Promise<boolean>;
}

/** Gives money back, once at a time. */
export function useSubmitRefund({ onSuccess, amountRefunded, isOutdated, findOutcome, ...options }: RefundOptions) {
  const api = useRefundPayment();
  const { showError } = useModal();
  const { isBusy: loading, run } = useOneAtATime();

  const submitRefund = (values: RefundValues, drawer?: CashDrawerRecord) =>
    run(async () => {
      const send = prepareRefund(api, options, values, drawer);
      if (typeof send === 'string') return showError(send);

      try {
        if (await isOutdated()) return showError(REFUNDED_MEANWHILE);
        let isSent = false;
        await sendOnce<unknown, number>(`refund ${options.mobileUserActivityId}`, {
          // The form that is opened after an attempt with an unknown end may show its money already.
          note: async () => amountRefunded,
          async send() {
            isSent = true;
            const answer = await send();
            if (ApiUtility.isError(answer)) throw answer;
          },
          find: (before = amountRefunded) => findOutcome(before),
        });
        if (!isSent) return showError(REFUNDED_MEANWHILE);
      } catch (error) {
        ErrorUtility.captureError(error);
        return showError(explainFailure(error));
      }
      return onSuccess();
    });

  return { submitRefund, loading };
}

/** The request, or what it lacks. */
function prepareRefund(
  api: ReturnType<typeof useRefundPayment>,
  options: Omit<RefundOptions, 'onSuccess' | 'amountRefunded' | 'isOutdated' | 'findOutcome'>,
  { refundAmount: amount, refundReason: reason, comment }: RefundValues,
  drawer?: CashDrawerRecord,
): string | (() => Promise<unknown>) {
  const { paymentMethod, paymentGateway, paymentId, invoiceId, mobileUserActivityId, locationId } = options;
  const refund = { amount, reason, comment };
  const asValue = { handleError: ApiUtility.createHandleError() };

  if (paymentMethod !== ERefundMethod.Credit) {
    if (!invoiceId) return 'No invoice id found for this transaction.';
    if (!drawer) return 'No cash drawer selected.';
    if (!locationId) return 'No location is attached to this activity.';
    const { id: cashDrawerId, cash_source_id: cashDrawerSourceId, cash_drawer_type_id: cashDrawerTypeId } = drawer;
    const place = { cashDrawerId, cashDrawerSourceId, cashDrawerTypeId, locationId };
    return () => api.refundCashPaymentAndOpenDrawer({ invoiceId, mobileUserActivityId, ...place, ...refund }, asValue);
  }
  if (!paymentId) return 'No payment id found for this transaction.';
  if (!paymentGateway) return 'No payment gateway found for this transaction.';
  switch (paymentGateway) {
    case EPaymentGateway.Cash:
      return 'Payment gateway marked as cash when refund method is marked as credit';
    case EPaymentGateway.Worldnet:
      return () => api.refundWorldnetPayment({ uniquePaymentRef: paymentId, ...refund }, asValue);
    default:
      return () => api.refundStripePayment({ paymentIntentId: paymentId, ...refund }, asValue);
  }
}

function explainFailure(error: unknown) {
  if (error instanceof OutcomeUnknownError) return error.message;
  const known = ApiUtility.isError(error) ? error.known : undefined;
  const { reason }: { reason?: ERefundFailReson } = (known?.id === EErrorId.RefundFailed && known.data) || {};
  return (reason && REFUSALS[reason]) ?? NOT_REFUNDED;
}

const REFUSALS: Record<ERefundFailReson, string> = {
  [ERefundFailReson.RefundWindowElapsed]: 'The refund window for this transaction has closed.',
  [ERefundFailReson.NoPermission]: "You don't have permission to perform refunds.",
  [ERefundFailReson.AmountExceedsRefundable]: 'This transaction is not eligible for the requested refund.',
};

const REFUNDED_MEANWHILE =
  'Money has gone back for this wash meanwhile. Nothing more was refunded: please look at what is left.';
const NOT_REFUNDED = 'Something went wrong while processing the refund. Please try again.';
