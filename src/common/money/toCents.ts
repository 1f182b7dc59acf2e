import { EMonetaryType, MonetaryValue } from './MonetaryValue';

/** Washes, add-ons and savings have their prices in dollars, which the server's database may send as texts. */
export function toCents(dollars: number): number {
  return MonetaryValue.getCents({ type: EMonetaryType.Dollars, value: Number(dollars) });
}
