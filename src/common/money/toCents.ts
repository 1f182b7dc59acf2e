import { EMonetaryType, MonetaryValue } from './MonetaryValue';

/** Washes, add-ons and savings have their prices in dollars. */
export function toCents(dollars: number): number {
  return MonetaryValue.getCents({ type: EMonetaryType.Dollars, value: dollars });
}
