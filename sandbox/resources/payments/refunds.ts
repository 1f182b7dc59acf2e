import type { Charge } from '@sandbox/billing/invoices';
import { findDrawer, giveBack } from '@sandbox/cash/cashSales';
import { Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { EErrorId, ERefundFailReson } from '@/common';

const REFUND = { amount: 'number', reason: 'text', 'comment?': 'text' } as const;

/** Staff give money back. The amounts are dollars. */
export const refunds: Resource = [
  post('attendant/refund/get-refund-summary', { invoiceId: 'text' }, ({ data, body }) => {
    const paid = data.charges.filter(({ invoiceId, refusal }) => invoiceId === body.invoiceId && !refusal);
    const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0) / 100;
    return {
      amountPaid: sum(paid.map(({ amount }) => amount)),
      amountRefunded: sum(paid.map(({ refunded = 0 }) => refunded)),
      minimumRefundAmount: 0.5,
      isSyncing: false,
      paymentIntentId: paid.at(-1)?.paymentIntentId ?? null,
    };
  }),

  post(
    'attendant/refund/refund-stripe-payment',
    { ...REFUND, paymentIntentId: 'text' },
    ({ data, body: { paymentIntentId, amount } }) =>
      refund(
        data.charges.findLast(charge => charge.paymentIntentId === paymentIntentId && !charge.refusal),
        amount,
      ),
  ),

  post(
    'attendant/refund/refund-cash-payment-and-open-drawer',
    {
      ...REFUND,
      invoiceId: 'text',
      mobileUserActivityId: 'number',
      cashDrawerId: 'number',
      cashDrawerSourceId: 'number',
      cashDrawerTypeId: 'number',
      locationId: 'text',
    },
    ({ data, body: { invoiceId, amount, cashDrawerId } }) =>
      refund(
        data.charges.findLast(charge => charge.invoiceId === invoiceId && charge.method === 'cash'),
        amount,
        cents => giveBack(data, findDrawer(data, cashDrawerId), cents),
      ),
  ),
];

function refund(charge: Charge | undefined, dollars: number, handOut?: (cents: number) => void) {
  const cents = Math.round(dollars * 100);
  const refundable = charge ? charge.amount - (charge.refunded ?? 0) : 0;
  if (!charge || cents > refundable) {
    throw new Refusal(EErrorId.RefundFailed, `There are ${refundable} cents to give back.`, 400, {
      reason: ERefundFailReson.AmountExceedsRefundable,
    });
  }
  handOut?.(cents);
  charge.refunded = (charge.refunded ?? 0) + cents;
  return { accepted: true };
}
