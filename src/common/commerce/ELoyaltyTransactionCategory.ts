export enum ELoyaltyTransactionCategory {
  Earned = 'Earned',
  Redeemed = 'Redeemed',
  ManuallyIncreased = 'Manually Increased',
  Voided = 'Voided',
  Won = 'Won',
}
