import {
  EIntervalType,
  formatPaymentTermBreakdownLabel,
  formatPaymentTermLabel,
  formatInterval as formatRecurringInterval,
} from '@/common';
import { toIntervalType } from './toIntervalType';

type Interval = string | null | undefined;

/** How often is billed: "Monthly", "One-Time". Like the other labels here it fails for an interval that it doesn't know. */
export function formatInterval(interval: Interval, count: number): string {
  const type = toIntervalType(interval);
  return type === EIntervalType.NONE ? 'One-Time' : formatRecurringInterval(type, count);
}

/** "per month", "per 2 weeks". */
export function getSimpleLabel(interval: Interval, count: number): string {
  const type = toIntervalType(interval);
  return type === EIntervalType.NONE ? ONE_TIME : formatPaymentTermLabel(type, count);
}

/** What a term's total comes to by month, week or day: "($10.00 x 12 months)". */
export function getDetailedLabel(totalInCents: number, interval: Interval, count: number): string {
  const type = toIntervalType(interval);
  return type === EIntervalType.NONE ? ONE_TIME : formatPaymentTermBreakdownLabel(totalInCents, type, count);
}

/** "month", "2 weeks". */
export function getIntervalStringForLabel(type: `${EIntervalType}`, count: number) {
  const name = INTERVAL_NAMES[type];
  if (!name) throw new UnknownIntervalError(type);
  return count === 1 ? name : `${count} ${name}s`;
}

const INTERVAL_NAMES: Partial<Record<`${EIntervalType}`, string>> = {
  [EIntervalType.DAY]: 'day',
  [EIntervalType.WEEK]: 'week',
  [EIntervalType.MONTH]: 'month',
  [EIntervalType.YEAR]: 'year',
};

export class UnknownIntervalError extends Error {
  constructor(type: string) {
    super(`Interval type (${type}) was not recognized.`);
  }
}

const ONE_TIME = 'one-time';
