import type { SandboxData } from '@sandbox/data/createData';
import { found, Refusal } from '@sandbox/resources/Refusal';
import { Hono } from 'hono';
import { EErrorId } from '@/common';
import { saveCardOfIntent } from './cards';
import { describeInvoice } from './describeInvoice';
import { payInvoice } from './invoices';

/** What the payment sheet asks the payment provider, without the platform's knowledge. */
export function createPaymentProvider(data: SandboxData) {
  const findPayment = (id: string) => {
    const invoice = data.invoices.find(({ paymentIntent }) => paymentIntent === id);
    return found(invoice, EErrorId.InvoicePaymentIntentMissing, `There is no payment intent ${id}.`);
  };
  const findSetup = (id: string) =>
    found(
      data.setupIntents.find(intent => intent.id === id),
      EErrorId.PaymentMethodNotUpdated,
      `There is no setup intent ${id}.`,
    );

  return new Hono()
    .get('/:id', context => {
      const invoice = findPayment(context.req.param('id'));
      return context.json({ amount: describeInvoice(data, invoice).amount_due, isOpen: invoice.status === 'open' });
    })
    .post('/:id', async context => {
      const { card, declined } = await context.req.json();
      payInvoice(data, findPayment(context.req.param('id')), { card, declined });
      return context.body(null, 204);
    })
    .get('/setups/:id', context => context.json({ isOpen: findSetup(context.req.param('id')).isOpen }))
    .post('/setups/:id', async context => {
      const { card, declined } = await context.req.json();
      if (declined) throw new Refusal('card_declined', 'Your card was declined.', 402, { code: 'card_declined' });
      saveCardOfIntent(data, findSetup(context.req.param('id')), card);
      return context.body(null, 204);
    });
}
