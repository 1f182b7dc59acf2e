import { toMonthDate, unixToUtc } from '@/common';

/** What an invoice says of the period that it bills. In seconds since the epoch. */
export interface BilledPeriod {
  lines: { data: { period?: { end?: number | null } | null }[] };
  subscription_proration_date?: number | null;
}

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
