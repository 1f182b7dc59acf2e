import { formatCurrency } from './formatCurrency';

/** Cents as the device's language writes them: "$1,234.50". */
export const toCurrency = (cents: number) => formatCurrency(cents / 100);
