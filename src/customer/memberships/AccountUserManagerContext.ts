import { initializeContext, type StripeSubscription } from '@/core';
import type { AccountChange } from '@/features/memberships/AccountChange';
import type {
  SubscriptionCancellation,
  SubscriptionPurchase,
} from '@/features/memberships/useAccountManagerSubscriptionEndpoints';
import type { AddUsersModification } from '@/features/memberships/useAccountManagerUserEndpointsGlobal';

/** What the customer can do with the people on the selected account, and with its membership as a whole. */
export interface AccountUserManager {
  addUsers: (modification: AddUsersModification) => Promise<AccountChange<StripeSubscription>>;
  removeUsers: (userExternalIds: string[]) => Promise<AccountChange>;
  /** Answers the new membership. The account is as before until it is refreshed. */
  createUserSubscription: (purchase: SubscriptionPurchase) => Promise<StripeSubscription>;
  modifyUserSubscription: (priceId: number) => Promise<AccountChange<StripeSubscription>>;
  extendSubscription: () => Promise<AccountChange>;
  cancelSubscription: (cancellation: SubscriptionCancellation) => Promise<AccountChange>;
  reactivateSubscription: () => Promise<AccountChange>;
  pauseSubscription: (numberOfCycles: number, comment?: string) => Promise<AccountChange>;
  unpauseSubscription: () => Promise<AccountChange>;
}

export const [AccountUserManagerContext, useAccountUserManager, AccountUserManagerContextProvider] =
  initializeContext<AccountUserManager>('Account User Manager');
