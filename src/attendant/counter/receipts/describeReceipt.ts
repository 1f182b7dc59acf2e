import { type Invoice, isPaid } from '@/common';
import { findSurchargeInvoiceItem, sumAmounts } from '@/features/checkout/invoices/invoiceLines';
import type { PaymentCard } from '@/features/checkout/invoices/useInvoiceEndpoints';

export interface ReceiptInput {
  invoice: Invoice;
  companyName: string;
  paymentCard?: PaymentCard | null;
  cashReceivedCents?: number | null;
  changeReceivedCents?: number | null;
  /** How the tenant calls what is added for paying by card. */
  surchargeLabel: string;
  /** How the tenant calls the customer's wallet. */
  walletName: string;
  isGuestMode: boolean;
  attendantFirstName?: string;
  licensePlateState?: string | null;
  licensePlateNumber?: string | null;
}

/** What stands on the receipt of an invoice. Rows without a value are left out. */
export function describeReceipt({ invoice, ...sale }: ReceiptInput) {
  const toMoney = (cents: number | null | undefined) => writeMoney(cents ?? 0, invoice.currency);
  const toMoneyAboveZero = (cents: number | null | undefined) => (cents && cents > 0 ? toMoney(cents) : undefined);
  const surchargeLine = findSurchargeInvoiceItem(invoice);
  const surcharge = surchargeLine?.amount ?? 0;
  const discounts = sumAmounts(invoice.total_discount_amounts);
  // Below 0 for credit that is used up, above 0 for a debt that is added.
  const appliedBalance = invoice.amount_due - invoice.total;
  const plate = sale.licensePlateNumber && [sale.licensePlateState, sale.licensePlateNumber].filter(Boolean).join(' ');

  return {
    date: writeDate(invoice),
    summary: withValues([
      ['To', (!sale.isGuestMode && invoice.customer_name) || 'Guest Checkout'],
      ['From', sale.companyName],
      ['Invoice', `#${invoice.number || invoice.id}`],
      ['Memo', invoice.description],
      ['Attendant', sale.attendantFirstName],
      ['License Plate', plate],
    ]),
    // The surcharge has a row below.
    items: invoice.lines.data
      .filter(line => line !== surchargeLine)
      .map(({ description, amount, quantity }) => ({
        description,
        amount: toMoney(amount),
        quantity: `Qty ${quantity || 1}`,
      })),
    totals: withValues([
      // Worked out from below: the provider's own subtotal lacks some of the discounts, and the rows have to add up.
      ['Subtotal', toMoney(invoice.total - (invoice.tax ?? 0) - surcharge + discounts)],
      ['Discount', discounts > 0 && toMoney(0 - discounts)],
      ['Tax', toMoney(invoice.tax)],
      [sale.surchargeLabel, toMoneyAboveZero(surcharge)],
      ['Total', toMoney(invoice.total)],
      [`${sale.walletName} Balance Applied`, appliedBalance !== 0 && toMoney(appliedBalance)],
      ['Amount Due', appliedBalance !== 0 && toMoney(invoice.amount_due)],
      ['Card', sale.paymentCard && writeCard(sale.paymentCard)],
      ['Cash Received', toMoneyAboveZero(sale.cashReceivedCents)],
      ['Change', toMoneyAboveZero(sale.changeReceivedCents)],
    ]),
  };
}

type Row = [label: string, value: string];

const withValues = (rows: [string, string | false | null | undefined][]) => rows.filter((row): row is Row => !!row[1]);

const writeMoney = (cents: number, currency: string | null | undefined) =>
  (cents / 100).toLocaleString('en-US', { style: 'currency', currency: (currency || 'usd').toUpperCase() });

function writeDate(invoice: Invoice) {
  const seconds = (isPaid(invoice) && invoice.status_transitions?.paid_at) || invoice.created;
  if (!seconds) return '';
  const moment = new Date(seconds * 1000);
  const date = moment.toLocaleDateString('en-US', { month: 'short', day: 'numeric', year: 'numeric' });
  return `${date} at ${moment.toLocaleTimeString('en-US', { hour: '2-digit', minute: '2-digit' })}`;
}

const writeCard = ({ brand, last4 }: PaymentCard) =>
  brand ? `${SHORT_BRANDS[brand.toLowerCase()] ?? brand.toUpperCase()} ending in ${last4}` : `Ending in ${last4}`;

const SHORT_BRANDS: Record<string, string> = { mastercard: 'MC', 'american express': 'AMEX', discover: 'DISC' };
