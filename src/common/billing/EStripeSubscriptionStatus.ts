export enum EStripeSubscriptionStatus {
  Active = 'active',
  Canceled = 'canceled',
  Incomplete = 'incomplete',
  IncompleteExpired = 'incomplete_expired',
  PastDue = 'past_due',
  Trailing = 'trialing',
  Unpaid = 'unpaid',
}

export enum EReadableSubscriptionStatus {
  Active = 'Active',
  Canceled = 'Canceled',
  Incomplete = 'Initial Payment Failed',
  IncompleteExpired = 'Failed',
  PastDue = 'Overdue Payment',
  Trailing = 'Trial',
  Unpaid = 'Unpaid',
}

export const STRIPE_SUBSCRIPTION_STATUS_MAPPING: Readonly<Partial<Record<string, EReadableSubscriptionStatus>>> = {
  [EStripeSubscriptionStatus.Active]: EReadableSubscriptionStatus.Active,
  [EStripeSubscriptionStatus.Canceled]: EReadableSubscriptionStatus.Canceled,
  [EStripeSubscriptionStatus.Incomplete]: EReadableSubscriptionStatus.Incomplete,
  [EStripeSubscriptionStatus.IncompleteExpired]: EReadableSubscriptionStatus.IncompleteExpired,
  [EStripeSubscriptionStatus.PastDue]: EReadableSubscriptionStatus.PastDue,
  [EStripeSubscriptionStatus.Trailing]: EReadableSubscriptionStatus.Trailing,
  [EStripeSubscriptionStatus.Unpaid]: EReadableSubscriptionStatus.Unpaid,
} satisfies Record<EStripeSubscriptionStatus, EReadableSubscriptionStatus>;
