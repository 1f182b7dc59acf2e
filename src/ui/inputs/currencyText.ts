import { withDecimalPoint } from '@/common';
import { EkFormValidation } from '@/ui/form/EkFormValidation';

/** The dollars that a typed text stands for: null for no text, and not a number (`NaN`) for a text that is no amount. */
export function readAmount(text: string) {
  if (text === '') return null;
  const amount = withDecimalPoint(text);
  const isExact = Number(amount) * 100 <= Number.MAX_SAFE_INTEGER;
  return EkFormValidation.CURRENCY_PATTERN.value.test(amount) && isExact ? Number(amount) : Number.NaN;
}

export function writeAmount(amount?: number | null) {
  return isNoAmount(amount) ? '' : String(amount);
}

const isNoAmount = (amount?: number | null) => amount === null || amount === undefined || Number.isNaN(amount);
