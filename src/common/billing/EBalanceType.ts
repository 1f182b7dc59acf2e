export enum EBalanceType {
  Debit = 'Debit',
  Credit = 'Credit',
}
