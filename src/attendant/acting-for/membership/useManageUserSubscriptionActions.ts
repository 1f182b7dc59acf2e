import {
  type SubscriptionCancellation,
  useAccountManagerSubscriptionEndpoints,
} from '@/features/memberships/useAccountManagerSubscriptionEndpoints';
import { useServedAccountChange } from './useServedAccountChange';

/** What staff do with the membership of an account that is charged as a whole. Failures are the caller's to show. */
export function useManageUserSubscriptionActions() {
  const endpoints = useAccountManagerSubscriptionEndpoints();
  const change = useServedAccountChange();

  return {
    reactivateSubscription: () => change(endpoints.reactivateUserSubscription),
    extendSubscription: () => change(endpoints.extendUserSubscription),
    unpauseSubscription: () => change(endpoints.unpauseUserSubscription),
    cancelUserSubscription: (modification: SubscriptionCancellation) =>
      change(accountId => endpoints.cancelUserSubscription(accountId, modification)),
    pauseUserSubscription: (numberOfCycles: number, comment?: string) =>
      change(accountId => endpoints.pauseUserSubscription(accountId, numberOfCycles, comment)),
  };
}
