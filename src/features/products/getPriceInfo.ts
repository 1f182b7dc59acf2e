import { EIntervalType, getPriceInfo as getRecurringPriceInfo } from '@/common';
import { toIntervalType } from './toIntervalType';

/** A price as it is shown. */
export interface PriceInfo {
  /** The amount in dollars. */
  text: string;
  /** How often it is due. */
  label: string;
  /** In cents. */
  unitAmount: number;
}

export const NO_PRICE_INFO: PriceInfo = { text: '', label: '', unitAmount: 0 };

/** Fails for an interval that it doesn't know. */
export function getPriceInfo(
  unitAmountInCents: number,
  interval: string | null | undefined,
  count: number,
  quantity = 1,
): PriceInfo {
  const type = toIntervalType(interval);
  const info = getRecurringPriceInfo(unitAmountInCents, type, count, quantity);
  return type === EIntervalType.NONE ? { ...info, label: 'one-time' } : info;
}
