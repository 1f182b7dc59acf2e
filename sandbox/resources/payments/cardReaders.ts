import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { findInvoice } from '@sandbox/billing/invoices';
import { finalizeWithReaderPayment, findReaderPayment } from '@sandbox/billing/readerPayments';
import { get, post, type Resource } from '@sandbox/resources/Resource';

export const cardReaders: Resource = [
  // The browser's stand-in for the reader finds the payment provider under it.
  get('user/billing/get-terminal-token', () => ({ secret: 'sandbox://sandbox/payments' })),

  post(
    'user/billing/finalize-terminal-invoice',
    { invoiceId: 'text', paymentIntentId: 'text' },
    ({ data, user, body }) => {
      const invoice = findInvoice(data, user.external_id__c, body.invoiceId);
      const payment = findReaderPayment(data, body.paymentIntentId);
      finalizeWithReaderPayment(data, invoice, payment);
      const charge = data.charges.findLast(({ paymentIntentId }) => paymentIntentId === payment.id);
      return {
        paymentIntent: {
          id: payment.id,
          latest_charge: {
            id: `ch_${payment.id}`,
            receipt_url: `https://dunbrisk.test/receipts/${payment.id}`,
            payment_method_details: { card_present: charge?.card },
          },
        },
        invoice: describeInvoice(data, invoice),
      };
    },
  ),

  post('user/billing/get-terminal-setup-intent', {}, ({ data, user }) => {
    const id = `seti_reader_${data.setupIntents.length + 1}`;
    data.setupIntents.push({ id, userId: user.external_id__c, isOpen: true });
    return { secret: `sandbox://sandbox/payments/setups/${id}` };
  }),
];
