/** Money goes back the way it came. */
export enum ERefundMethod {
  Cash = 'Cash',
  Credit = 'Credit',
}
