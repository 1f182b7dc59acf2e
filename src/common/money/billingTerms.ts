import { EIntervalType } from '@/common/billing/EIntervalType';
import type { EPlanIntervalId } from '@/common/billing/EPlanIntervalId';
import { STRIPE_INTERVAL_MAPPING } from '@/common/billing/EStripeIntervalId';
import { getPlanIntervalData } from '@/common/billing/getPlanIntervalData';
import { toDollars } from './toDollars';

/** How often is billed: "Monthly", "Every 2 Weeks". */
export function formatInterval(intervalType: EIntervalType, count: number): string {
  const interval = INTERVALS[intervalType];
  if (!interval) return UNKNOWN;
  return interval.names[count] ?? `Every ${count} ${interval.plural}`;
}

/** "per month", "per 3 months". */
export function formatPaymentTermLabel(intervalType: EIntervalType, count?: number): string {
  const interval = INTERVALS[intervalType];
  return interval ? perTerm(interval.unit, count) : UNKNOWN;
}

/** "$29.99 per month". */
export function formatPricePerPlanInterval(cents: number, planIntervalId: EPlanIntervalId): string {
  const { intervalId, intervalCount } = getPlanIntervalData(planIntervalId);
  return `${toDollars(cents)} ${formatPaymentTermLabel(STRIPE_INTERVAL_MAPPING[intervalId], intervalCount)}`;
}

/** What a term's total comes to by month, week or day: "($10.00 x 12 months)". */
export function formatPaymentTermBreakdownLabel(
  totalCents: number,
  intervalType: EIntervalType,
  count: number,
): string {
  if (intervalType === EIntervalType.YEAR) {
    return formatPaymentTermBreakdownLabel(totalCents, EIntervalType.MONTH, count * 12);
  }
  const interval = INTERVALS[intervalType];
  if (!interval) return UNKNOWN;
  return count > 1 ? `(${toDollars(totalCents / count)} x ${count} ${interval.unit}s)` : perTerm(interval.unit);
}

export function getPriceInfo(unitAmountInCents: number, intervalType: EIntervalType, count: number, quantity = 1) {
  const total = unitAmountInCents * quantity;
  return {
    text: toDollars(total),
    label: formatPaymentTermBreakdownLabel(total, intervalType, count),
    unitAmount: unitAmountInCents,
  };
}

/** The length of a term, to compare it with others; longer than any where the interval is not known. */
export function getDaysInTerm(intervalType: EIntervalType, count: number): number {
  const interval = INTERVALS[intervalType];
  return interval ? interval.days * count : Number.MAX_SAFE_INTEGER;
}

/** "/mo", "/3 mos". */
export function getTermLabel(intervalType: EIntervalType, count: number): string {
  const interval = INTERVALS[intervalType];
  if (!interval) return UNKNOWN;
  return count === 1 ? `/${interval.short}` : `/${count} ${interval.short}s`;
}

const UNKNOWN = 'Unknown';

interface Interval {
  days: number;
  unit: string;
  short: string;
  plural: string;
  /** The counts that have a name of their own. */
  names: Partial<Record<number, string>>;
}

const INTERVALS: Partial<Record<EIntervalType, Interval>> = {
  [EIntervalType.DAY]: { days: 1, unit: 'day', short: 'day', plural: 'Days', names: { 1: 'Daily' } },
  [EIntervalType.WEEK]: { days: 7, unit: 'week', short: 'wk', plural: 'Weeks', names: { 1: 'Weekly' } },
  [EIntervalType.MONTH]: {
    days: 30,
    unit: 'month',
    short: 'mo',
    plural: 'Months',
    names: { 1: 'Monthly', 3: 'Quarterly', 6: 'Semi Annually', 12: 'Annually' },
  },
  [EIntervalType.YEAR]: { days: 365, unit: 'year', short: 'yr', plural: 'Years', names: { 1: 'Annually' } },
};

function perTerm(unit: string, count = 1) {
  return count > 1 ? `per ${count} ${unit}s` : `per ${unit}`;
}
