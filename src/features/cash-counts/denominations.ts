/** Bills and coins of the US, by their value in cents. */
export enum EDenominationCents {
  Penny = 1,
  Nickel = 5,
  Dime = 10,
  Quarter = 25,
  Dollar1 = 100,
  Dollar5 = 500,
  Dollar10 = 1000,
  Dollar20 = 2000,
  Dollar50 = 5000,
  Dollar100 = 10000,
}

export const _ALL_DENOMINATION_OPTIONS: Record<EDenominationCents, string> = {
  [EDenominationCents.Penny]: 'Pennies',
  [EDenominationCents.Nickel]: 'Nickels',
  [EDenominationCents.Dime]: 'Dimes',
  [EDenominationCents.Quarter]: 'Quarters',
  [EDenominationCents.Dollar1]: '$1',
  [EDenominationCents.Dollar5]: '$5',
  [EDenominationCents.Dollar10]: '$10',
  [EDenominationCents.Dollar20]: '$20',
  [EDenominationCents.Dollar50]: '$50',
  [EDenominationCents.Dollar100]: '$100',
};

export const _ALL_DENOMINATION_SHORT_OPTIONS: Record<EDenominationCents, string> = {
  ..._ALL_DENOMINATION_OPTIONS,
  [EDenominationCents.Penny]: '1¢',
  [EDenominationCents.Nickel]: '5¢',
  [EDenominationCents.Dime]: '10¢',
  [EDenominationCents.Quarter]: '25¢',
};

export const _BILL_DENOMINATIONS = [
  EDenominationCents.Dollar1,
  EDenominationCents.Dollar5,
  EDenominationCents.Dollar10,
  EDenominationCents.Dollar20,
  EDenominationCents.Dollar50,
  EDenominationCents.Dollar100,
];

export const _COIN_DENOMINATIONS = [
  EDenominationCents.Quarter,
  EDenominationCents.Dime,
  EDenominationCents.Nickel,
  EDenominationCents.Penny,
];

export const isCoinDenomination = (denomination: EDenominationCents) => _COIN_DENOMINATIONS.includes(denomination);

/** "$20 Bills", "Quarters". */
export function getDenominationName(denomination: EDenominationCents) {
  const label = _ALL_DENOMINATION_OPTIONS[denomination];
  return isCoinDenomination(denomination) ? label : `${label} Bills`;
}
