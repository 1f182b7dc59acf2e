/** What kind of sign-up it is. */
export interface PlanSignUpParams {
  /** Offers to go back instead. */
  allowSkip?: boolean;
  /** Begins with a new vehicle. */
  addVehicle?: boolean;
  /** The selected vehicle is the one meant. */
  skipVehicleSelection?: boolean;
  /** Of a deal that is being redeemed. */
  dealCode?: string;
  /** Of a deal that moves a member to another plan. */
  subscriptionUpgradeDealId?: string;
  /** Offers only what costs less than the member's present plan. */
  downgrade?: boolean;
}
