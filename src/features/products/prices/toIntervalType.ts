import { EIntervalType } from '@/common';

/** Understands the payment provider's "month" as well as the platform's own "MONTH". */
export function toIntervalType(interval: string | null | undefined): EIntervalType {
  const type = INTERVAL_TYPES[interval ?? ''];
  if (!type) throw new Error(`Interval (${interval}) was not recognized.`);
  return type;
}

export function isKnownInterval(interval: string | null | undefined): boolean {
  return INTERVAL_TYPES[interval ?? ''] !== undefined;
}

const INTERVAL_TYPES: Partial<Record<string, EIntervalType>> = {
  ...EIntervalType,
  day: EIntervalType.DAY,
  week: EIntervalType.WEEK,
  month: EIntervalType.MONTH,
  year: EIntervalType.YEAR,
};
