import type { EAccountApproach, EAccountType } from '@/common';
import type { AccountVehicle } from './AccountVehicle';
import type { MobileUser } from './MobileUser';
import type { StripeSubscription } from './StripeSubscription';

/** One account with all that belongs to it. Every change of an account is answered with it. */
export interface AccountContextRecord {
  account: Account;
  accountVehicles: AccountVehicle[];
  accountUsers: AccountUser[];
  /** Who holds the account. */
  userPrimary: AccountUser;
  /** Where the account is not charged by the vehicle. */
  subscription?: StripeSubscription | null;
  /** Only on fleet accounts. */
  fleetConfiguration?: { allow_remote_wash_purchases?: boolean | null } | null;
}

export interface Account {
  id: number;
  /** By which the account header and requests name the account. */
  external_id__c: string;
  name?: string | null;
  account_approach__c: EAccountApproach;
  account_type__c: EAccountType;
  allow_pay_per_wash__c?: boolean | null;
}

export interface AccountUser {
  /** That of the `mobileUser`. */
  external_id__c: string;
  mobileUser: MobileUser;
  mobileUserAccount: { price_id?: number | null };
  /** The price that the member keeps until a change of plan takes effect. */
  tempPriceId?: number | null;
}
