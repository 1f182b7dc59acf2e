import { toCurrency, toDollars } from '@/common';

/** What is taken off: "($5.00)", whichever sign the amount has. */
export function toDeduction(cents: number, write = toCurrency): string {
  return `(${write(Math.abs(cents))})`;
}

/** What the wallet changes: a debt that is added, or, below 0, a credit that is used up. */
export function toAppliedBalance(cents: number): string {
  return cents > 0 ? toCurrency(cents) : toDeduction(cents);
}

export function toDollarDeduction(cents: number): string {
  return toDeduction(cents, toDollars);
}
