/** The unit of an amount, as it travels to the server and back. */
export enum EMonetaryType {
  Dollars = 'Dollars',
  Cents = 'Cents',
}

/** An amount that says its unit. */
export interface MonetaryValue {
  type: EMonetaryType;
  value: number;
}

export const MonetaryValue = {
  getZero: (): MonetaryValue => ({ type: EMonetaryType.Dollars, value: 0 }),

  fromDollars(dollars: number): MonetaryValue {
    assertNumber(dollars);
    return { type: EMonetaryType.Dollars, value: dollars };
  },

  fromCents(cents: number): MonetaryValue {
    assertNumber(cents);
    if (!Number.isInteger(cents)) throw new Error(`Monetary value cents (${cents}) must be an integer.`);
    return { type: EMonetaryType.Cents, value: cents };
  },

  /** Not rounded. */
  getDollars: ({ type, value }: MonetaryValue): number => convert(type, value, { Dollars: value, Cents: value / 100 }),

  /** Whole cents; half a cent goes up. */
  getCents: ({ type, value }: MonetaryValue): number =>
    convert(type, value, { Dollars: Math.round(value * 100), Cents: Math.round(value) }),
};

function convert(type: EMonetaryType, value: number, amounts: Record<EMonetaryType, number>) {
  assertNumber(value);
  const amount = amounts[type];
  if (amount === undefined) throw new Error(`Monetary value type (${type}) was not recognized.`);
  return amount;
}

function assertNumber(value: number) {
  if (!Number.isFinite(value)) throw new Error(`Monetary value number (${value}) is not valid.`);
}
