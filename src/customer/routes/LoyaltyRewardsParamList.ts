export type LoyaltyRewardsParamList = {
  Initial: undefined;
  HowItWorks: undefined;
  /** The reward's id, and what the header says. */
  Redeem: { id: number; title?: string };
  RedeemSuccess: undefined;
};
