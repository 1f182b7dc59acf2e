import { createContext } from 'react';
import type { StripeSubscription } from '@/core';
import type { AccountChange } from './AccountChange';
import type { SubscriptionCancellation, SubscriptionPurchase } from './useAccountManagerSubscriptionEndpoints';
import type { AddUsersModification } from './useAccountManagerUserEndpointsGlobal';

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

/** Without its provider there are no operations: the attendant app acts on its customers' accounts by other means. */
export const AccountUserManagerContext = createContext({} as AccountUserManager);
