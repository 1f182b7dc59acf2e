export enum EPurchaseType {
  PrepaidWash = 'Prepaid Wash',
  PrepaidPlan = 'Prepaid Plan',
  Subscription = 'Subscription',
  GiftCard = 'Gift Card',
  CarWash = 'Car Wash',
}
