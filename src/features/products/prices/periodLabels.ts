import { type Invoice, toMonthDate, unixToUtc } from '@/common';

type BilledPeriod = Pick<Invoice, 'lines' | 'subscription_proration_date'>;

/** "Due on 4/1/2024". */
export function getPeriodEndLabel(invoice: BilledPeriod | null | undefined): string {
  const end = getPeriodEnd(invoice);
  return end ? `Due on ${end.toLocaleDateString()}` : 'Due next billing cycle';
}

/** The part of the period that is billed: "(3/7 - 4/1)". */
export function getProratedDueLabel(invoice: BilledPeriod | null | undefined): string {
  const end = getPeriodEnd(invoice);
  if (!end) return '(prorated for partial period)';
  const start = invoice?.subscription_proration_date ? unixToUtc(invoice.subscription_proration_date) : new Date();
  return `(${toMonthDate(start)} - ${toMonthDate(end)})`;
}

function getPeriodEnd(invoice: BilledPeriod | null | undefined) {
  const end = invoice?.lines.data[0]?.period?.end;
  return end ? unixToUtc(end) : undefined;
}
