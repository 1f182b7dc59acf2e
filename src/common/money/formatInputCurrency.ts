import { withDecimalPoint } from './withDecimalPoint';

/** What a money field holds after a keystroke: digits and one point with at most two decimals, else what it held. */
export function formatInputCurrency(text: string, previous: string): string {
  const cleaned = withDecimalPoint(text).replace(/[^\d.]/g, '');
  const [, decimals = '', ...rest] = cleaned.split('.');
  if (rest.length || decimals.length > 2) return previous;
  return cleaned === '.' ? '0.' : cleaned;
}
