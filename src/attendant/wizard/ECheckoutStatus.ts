/** For whom a sale goes through the checkout. */
export enum ECheckoutStatus {
  None = 'NONE',
  /** A customer with an account. */
  User = 'USER',
  Guest = 'GUEST',
  /** Somebody whose details were saved without an account. */
  Contact = 'CONTACT',
}
