import { Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { EErrorId, ERefundFailReson } from '@/common';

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
    { paymentIntentId: 'text', amount: 'number', reason: 'text', 'comment?': 'text' },
    ({ data, body }) => {
      const charge = data.charges.findLast(
        ({ paymentIntentId, refusal }) => paymentIntentId === body.paymentIntentId && !refusal,
      );
      const cents = Math.round(body.amount * 100);
      const refundable = charge ? charge.amount - (charge.refunded ?? 0) : 0;
      if (!charge || cents > refundable) {
        throw new Refusal(EErrorId.RefundFailed, `There are ${refundable} cents to give back.`, 400, {
          reason: ERefundFailReson.AmountExceedsRefundable,
        });
      }
      charge.refunded = (charge.refunded ?? 0) + cents;
      return { accepted: true };
    },
  ),
];
