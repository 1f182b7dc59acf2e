import { MonetaryValue } from '@/common';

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

export const NO_BALANCE: WalletBalance = { type: BALANCE_TYPE.Credit, value: MonetaryValue.fromCents(0) };
