import { EEndpointType, type ERefundReason } from '@/common';
import { type ApiOptions, useApi } from '@/core';

/** Staff give back what was paid by card. */
export function useRefundPayment() {
  const { post } = useApi(EEndpointType.Attendant, 'refund');

  return {
    refundStripePayment: (refund: StripeRefund, options?: ApiOptions) =>
      post<unknown>('refund-stripe-payment', refund, options),
    getRefundSummary: (invoiceId: string, options?: ApiOptions) =>
      post<RefundSummary>('get-refund-summary', { invoiceId }, options),
  };
}

export interface StripeRefund {
  paymentIntentId: string;
  /** In dollars. */
  amount: number;
  reason: ERefundReason;
  comment: string;
}

/** The amounts are dollars. */
export interface RefundSummary {
  amountPaid: number;
  amountRefunded: number;
  minimumRefundAmount: number;
  /** The payment provider hasn't told all yet. */
  isSyncing: boolean;
  paymentIntentId?: string | null;
}
