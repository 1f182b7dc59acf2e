import type { AccountContextRecord } from './AccountContextRecord';
import type { MobileUser } from './MobileUser';

/** A user on one of their accounts: the one that the request named, else their default account. */
export interface ZudUserContextRecord {
  mobileUser: MobileUser;
  accountContext: AccountContextRecord;
  /** Locked out by the operator. */
  blocked?: boolean | null;
}
