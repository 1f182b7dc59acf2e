import { toCents } from '@/common';

// Cash is counted, sent and stored in whole cents. Dollars are what screens show.

export const apiCentsToDollars = (cents: number) => cents / 100;

export const dollarsToApiCents = toCents;

/** Above zero there is more cash than expected. */
export function getVarianceFromDollarAmounts(expected: number, counted: number) {
  return apiCentsToDollars(dollarsToApiCents(counted) - dollarsToApiCents(expected));
}

/** A single cent is one. */
export const getHasVariance = (expected: number, counted: number) =>
  getVarianceFromDollarAmounts(expected, counted) !== 0;
