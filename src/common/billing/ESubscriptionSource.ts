/** The kind of membership that a payment or a coupon is for. */
export enum ESubscriptionSource {
  Legacy = 'LEGACY',
  New = 'NEW',
  Unknown = 'UNKNOWN',
  Existing = 'EXISTING',
}
