import type { SandboxData } from '@sandbox/data/createData';
import { found, Refusal } from '@sandbox/resources/Refusal';
import { Hono } from 'hono';
import { EErrorId } from '@/common';
import { saveCardOfIntent } from './cards';
import { describeInvoice } from './describeInvoice';
import { payInvoice } from './invoices';
import { cancelReaderPayment, confirmReaderPayment, createReaderPayment, findReaderPayment } from './readerPayments';

/** What the payment sheet and the card reader ask the payment provider, without the platform's knowledge. */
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
    .post('/intents', async context => context.json(createReaderPayment(data, await context.req.json())))
    .post('/intents/:id/confirm', async context => {
      const payment = findReaderPayment(data, context.req.param('id'));
      confirmReaderPayment(data, payment, await context.req.json());
      return context.json(payment);
    })
    .post('/intents/:id/cancel', context => {
      const payment = findReaderPayment(data, context.req.param('id'));
      cancelReaderPayment(payment);
      return context.json(payment);
    })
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
