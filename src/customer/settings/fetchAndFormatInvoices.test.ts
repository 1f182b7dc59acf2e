import type { Invoice } from '@/common';
import { fetchAndFormatInvoices, formatTitle } from './fetchAndFormatInvoices';

const DAY = 24 * 60 * 60;
const today = Math.floor(Date.now() / 1000);
const at = (days: number) => new Date((today + days * DAY) * 1000).toLocaleDateString();

const invoice = (id: string, descriptions: string[], more: Partial<Invoice>) =>
  ({
    id,
    amount_due: 2999,
    amount_paid: 0,
    lines: { data: descriptions.map(description => ({ description, amount: 0, metadata: {} })) },
    ...more,
  }) as Invoice;

const paid = (id: string, days: number) =>
  invoice(id, ['Shine'], { paid: true, amount_paid: 1050, status_transitions: { paid_at: today + days * DAY } });

const load = (paidOnes: Invoice[], open: Invoice[]) =>
  fetchAndFormatInvoices(async ({ status } = {}) => (status === 'paid' ? paidOnes : open))();

test('payments and bills stand together, the newest first', async () => {
  const entries = await load(
    [paid('paid', -3)],
    [
      invoice('overdue', ['Shine', 'Tax'], { due_date: today - 5 * DAY }),
      invoice('never due', [], {}),
      invoice('retried', [], { next_payment_attempt: today + 2 * DAY }),
    ],
  );
  expect(entries.map(entry => [entry.id, formatTitle(entry), entry.status, entry.amount, entry.description])).toEqual([
    ['retried', `Due ${at(2)}`, 'Upcoming', '$29.99', ''],
    ['paid', at(-3), 'Paid', '$10.50', 'Shine'],
    ['overdue', `Due ${at(-5)}`, 'PastDue', '$29.99', ' Tax; Shine;'],
  ]);
});

test('only the last ten are listed', async () => {
  const payments = Array.from({ length: 10 }, (_, index) => paid(`paid ${index}`, -index));
  const entries = await load(payments, [invoice('bill', [], { due_date: today + DAY })]);
  expect(entries.map(({ id }) => id)).toEqual(['bill', ...payments.slice(0, 9).map(({ id }) => id)]);
});
