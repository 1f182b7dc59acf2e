import { EIntervalType } from '@/common';

/** How often a price is due, as the cards of the plans say it: "/mo", "/quarter". */
export function getTermLabel(intervalType: EIntervalType | null | undefined, count: number): string {
  return (intervalType && LABELS[intervalType]?.(count)) ?? 'Unknown';
}

const LABELS: Partial<Record<EIntervalType, (count: number) => string>> = {
  [EIntervalType.DAY]: count => (count === 1 ? '/day' : `/per ${count} days`),
  [EIntervalType.WEEK]: count => (count === 1 ? '/week' : `/per ${count} weeks`),
  [EIntervalType.MONTH]: count => MONTH_LABELS[count] ?? `/per ${count} mo`,
  [EIntervalType.YEAR]: count => `/${count} yr${count > 1 ? 's' : ''}`,
};

const MONTH_LABELS: Partial<Record<number, string>> = { 1: '/mo', 3: '/quarter', 6: '/6 mo', 12: '/yr' };
