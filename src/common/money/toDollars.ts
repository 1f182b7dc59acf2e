/** Cents as people read them: "$19.99", "-$1.50". The same on every device. */
export function toDollars(cents: number): string {
  return `${cents < 0 ? '-' : ''}$${(Math.abs(cents) / 100).toFixed(2)}`;
}
