import { EEndpointType, type ERefundReason } from '@/common';
import { type ApiOptions, useApi } from '@/core';

/** Staff give back what was paid. */
export function useRefundPayment() {
  const { post } = useApi(EEndpointType.Attendant, 'refund');

  return {
    refundStripePayment: (refund: StripeRefund, options?: ApiOptions) =>
      post<unknown>('refund-stripe-payment', refund, options),
    refundWorldnetPayment: (refund: WorldnetRefund, options?: ApiOptions) =>
      post<unknown>('refund-worldnet-payment', refund, options),
    refundCashPaymentAndOpenDrawer: (refund: CashRefund, options?: ApiOptions) =>
      post<unknown>('refund-cash-payment-and-open-drawer', refund, options),
    getRefundSummary: (invoiceId: string, options?: ApiOptions) =>
      post<RefundSummary>('get-refund-summary', { invoiceId }, options),
  };
}

interface Refund {
  /** In dollars. */
  amount: number;
  reason: ERefundReason;
  comment: string;
}

interface StripeRefund extends Refund {
  paymentIntentId: string;
}

interface WorldnetRefund extends Refund {
  uniquePaymentRef: string;
}

interface CashRefund extends Refund {
  invoiceId: string;
  mobileUserActivityId: number;
  cashDrawerId: number;
  cashDrawerSourceId: number;
  cashDrawerTypeId: number;
  /** The site's external id. */
  locationId: string;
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
