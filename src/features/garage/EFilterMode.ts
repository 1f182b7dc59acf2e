/** Which vehicles the garage lists. */
export enum EFilterMode {
  NoFilter = 'NO_FILTER',
  Subscription = 'SUBSCRIPTION',
  NoSubscriptionIncludeGuest = 'NO_SUBSCRIPTION_INCLUDE_GUEST',
  NoSubscriptionExcludeGuest = 'NO_SUBSCRIPTION_EXCLUDE_GUEST',
}
