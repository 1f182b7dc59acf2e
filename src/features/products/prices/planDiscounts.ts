import { EIntervalType } from '@/common';
import type { SubscriptionCoupon } from '@/core';

/** What a coupon takes off each payment of so many cents. */
export function getCouponDiscount({ amount_off, percent_off }: SubscriptionCoupon, cents: number) {
  return amount_off || Math.round((cents * (percent_off ?? 0)) / 100);
}

/** How long the payments last that are made within so many months. The one payment of a yearly plan lasts a year. */
export function getDiscountedTerm(months: number, intervalType: `${EIntervalType}`, intervalCount: number) {
  const monthsOfTerm = intervalCount * (MONTHS[intervalType] ?? 0);
  // Weeks don't add up to months.
  if (!monthsOfTerm) return { type: EIntervalType.MONTH, count: months };
  return { type: intervalType, count: intervalCount * Math.ceil(months / monthsOfTerm) };
}

const MONTHS: Partial<Record<`${EIntervalType}`, number>> = { [EIntervalType.MONTH]: 1, [EIntervalType.YEAR]: 12 };
