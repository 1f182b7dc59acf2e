import { EMonetaryType, MonetaryValue } from '@/common';

export enum BALANCE_TYPE {
  /** Money that the customer has. */
  Credit = 'Credit',
  /** Money that the customer owes. */
  Debit = 'Debit',
}

export interface WalletBalance {
  type: `${BALANCE_TYPE}`;
  value: MonetaryValue;
}

/** As the server has sent it. Its amounts may be texts, and those in an unknown unit are dollars. */
export function readBalance({ type, value }: WalletBalance): WalletBalance {
  const amount = Number.parseFloat(String(value.value));
  const isCents = value.type === EMonetaryType.Cents;
  return { type, value: isCents ? MonetaryValue.fromCents(Math.round(amount)) : MonetaryValue.fromDollars(amount) };
}

export const NO_BALANCE: WalletBalance = { type: BALANCE_TYPE.Credit, value: MonetaryValue.fromCents(0) };
