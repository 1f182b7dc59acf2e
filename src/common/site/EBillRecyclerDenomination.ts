/** The ids are the face values in dollars. */
export enum EBillRecyclerDenomination {
  ONE = 1,
  FIVE = 5,
  TEN = 10,
  TWENTY = 20,
  FIFTY = 50,
  HUNDRED = 100,
}
