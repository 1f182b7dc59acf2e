export enum EPrizeType {
  Nothing = 'Nothing',
  StripeCredit = 'StripeCredit',
  SpinAgain = 'SpinAgain',
  Points = 'Points',
  Other = 'Other',
}

/** How a credit is measured. */
export enum ECreditType {
  FixedAmount = 'FixedAmount',
  PercentOfMonthlyMembership = 'PercentOfMonthlyMembership',
}
