import { found } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { EErrorId } from '@/common';

export const payments: Resource = [
  post('user/payment/payment-intent-payment-sheet', { paymentIntentId: 'text' }, ({ data, user, body }) => {
    const invoice = data.invoices.find(({ paymentIntent }) => paymentIntent === body.paymentIntentId);
    found(invoice, EErrorId.InvoicePaymentIntentMissing, `There is no payment intent ${body.paymentIntentId}.`);
    return {
      customer: user.stripe_customer_id,
      ephemeralKey: `ek_${user.stripe_customer_id}`,
      // The browser's stand-in for the payment sheet finds the payment under it.
      paymentIntent: `sandbox://sandbox/payments/${body.paymentIntentId}`,
    };
  }),
];
