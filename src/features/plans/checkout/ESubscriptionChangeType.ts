export enum ESubscriptionChangeType {
  /** Somebody joins who has no membership. */
  Create = 'Create',
  /** Begins at once. */
  Upgrade = 'Upgrade',
  /** Begins when the paid period ends. */
  Downgrade = 'Downgrade',
}
