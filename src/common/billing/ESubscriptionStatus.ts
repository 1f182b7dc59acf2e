/** The platform's own status of a membership. */
export enum ESubscriptionStatus {
  None = 'none',
  Active = 'active',
  Canceled = 'canceled',
  Other = 'other',
  Overdue = 'overdue',
}

export const DATABASE_SUBSCRIPTION_STATUS_MAPPINGS = {
  [ESubscriptionStatus.None]: 'None',
  [ESubscriptionStatus.Active]: 'Active',
  [ESubscriptionStatus.Canceled]: 'Canceled',
  [ESubscriptionStatus.Other]: 'Other',
  [ESubscriptionStatus.Overdue]: 'Overdue',
} as const satisfies Record<ESubscriptionStatus, string>;
