/** What loyalty points were redeemed for. */
export enum ELoyaltyRedemptionType {
  Credit = 'Credit',
  CarWash = 'Car Wash',
}
