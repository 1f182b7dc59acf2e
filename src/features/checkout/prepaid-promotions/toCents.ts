import { EMonetaryType, MonetaryValue } from '@/common';

/** What a promotion saves comes in dollars. */
export function toCents(dollars: number): number {
  return MonetaryValue.getCents({ type: EMonetaryType.Dollars, value: dollars });
}
