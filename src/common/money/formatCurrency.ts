interface CurrencyFormatOptions extends Intl.NumberFormatOptions {
  /** Whole dollars. */
  trimCents?: boolean;
}

/** Dollars, not cents, as the device's language writes them: "$1,234.50". The server's may be texts. */
export function formatCurrency(dollars: number, { trimCents, ...options }: CurrencyFormatOptions = {}): string {
  const digits = trimCents ? 0 : 2;
  // `+ 0` turns -0 into 0, which would be written as "-$0.00".
  return (Number(dollars) + 0).toLocaleString(undefined, {
    style: 'currency',
    currency: 'USD',
    minimumFractionDigits: digits,
    maximumFractionDigits: digits,
    ...options,
  });
}
