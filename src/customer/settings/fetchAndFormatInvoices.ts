import { type Invoice, toDollars, unixToUtc } from '@/common';
import type { useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';

export interface PaymentHistoryEntry {
  id: string;
  description: string;
  /** The invoice's page at the payment provider. */
  url?: string | null;
  status: 'Paid' | 'Upcoming' | 'PastDue';
  /** When it was paid, or is due. */
  date: Date;
  amount: string;
}

const MAXIMUM = 10;

/** Gives the load of the latest payments and bills, the newest first. */
export const fetchAndFormatInvoices =
  (getInvoices: ReturnType<typeof useInvoiceEndpoints>['getInvoices']) => async (): Promise<PaymentHistoryEntry[]> => {
    const [paid, open] = await Promise.all([
      getInvoices({ limit: MAXIMUM, status: 'paid' }),
      getInvoices({ limit: MAXIMUM, status: 'open' }),
    ]);
    return [...paid, ...open.filter(getTime)]
      .sort((one, other) => getTime(other) - getTime(one))
      .slice(0, MAXIMUM)
      .map(toEntry);
  };

/** In seconds since the epoch. */
const getTime = ({ status_transitions, due_date, next_payment_attempt }: Invoice) =>
  status_transitions?.paid_at ?? due_date ?? next_payment_attempt ?? 0;

function toEntry(invoice: Invoice): PaymentHistoryEntry {
  const { id, paid, lines, hosted_invoice_url: url } = invoice;
  const date = unixToUtc(getTime(invoice));
  return {
    id,
    url,
    date,
    description: describe(lines.data),
    status: paid ? 'Paid' : date < new Date() ? 'PastDue' : 'Upcoming',
    amount: toDollars((paid ? invoice.amount_paid : invoice.amount_due) ?? 0),
  };
}

function describe(lines: Invoice['lines']['data']) {
  const descriptions = lines.map(({ description }) => description ?? '').reverse();
  return descriptions.length > 1 ? descriptions.map(text => ` ${text};`).join('') : descriptions.join('');
}

export function formatTitle({ status, date }: Pick<PaymentHistoryEntry, 'status' | 'date'>) {
  return `${status === 'Paid' ? '' : 'Due '}${date.toLocaleDateString()}`;
}
