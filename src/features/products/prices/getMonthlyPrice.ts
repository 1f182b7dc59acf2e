import { EIntervalType } from '@/common';
import { toIntervalType } from './toIntervalType';

/** What a price comes to by month, to compare it with others. In cents, not rounded. */
export function getMonthlyPrice(amountInCents: number, interval: string | null | undefined, count: number): number {
  return (amountInCents * INTERVALS_A_MONTH[toIntervalType(interval)]) / count;
}

const INTERVALS_A_MONTH: Record<EIntervalType, number> = {
  // What is paid once costs nothing by month.
  [EIntervalType.NONE]: 0,
  [EIntervalType.DAY]: 30,
  [EIntervalType.WEEK]: 4,
  [EIntervalType.MONTH]: 1,
  [EIntervalType.YEAR]: 1 / 12,
};
