/** How it stands with the customer's membership. */
export enum EBillingStatus {
  None = 'None',
  Regular = 'Regular',
  /** The customer washes for nothing. */
  Unlimited = 'Unlimited',
  Canceled = 'Canceled',
  Overdue = 'Overdue',
  /** The first wash on this device is a gift. */
  Trial = 'Trial',
  CancelAtPeriodEnd = 'CancelAtPeriodEnd',
}
