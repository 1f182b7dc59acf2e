import { formatCurrency, toDollars } from '@/common';

/** Cents as the device's language writes them: "$1,234.50". */
export function toCurrency(cents: number): string {
  return formatCurrency(cents / 100);
}

/** What is taken off: "($5.00)", whichever sign the amount has. */
export function toDeduction(cents: number, write = toCurrency): string {
  return `(${write(Math.abs(cents))})`;
}

export function toDollarDeduction(cents: number): string {
  return toDeduction(cents, toDollars);
}
