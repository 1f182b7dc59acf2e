export enum ETransactionTypeId {
  OnSiteWash = 1,
  PrepaidWash = 2,
  PrepaidPlan = 3,
  GiftCard = 4,
  RemoteWash = 5,
  SelfServiceWash = 6,
  Merchandise = 7,
  Donation = 8,
  PrepaidSubscription = 9,
}

export enum ETransactionTypeLabel {
  OnSiteWash = 'On Site Wash',
  PrepaidWash = 'Prepaid Wash',
  PrepaidPlan = 'Prepaid Plan',
  GiftCard = 'Gift Card',
  RemoteWash = 'Remote Wash',
  SelfServiceWash = 'Self Service Wash',
  Merchandise = 'Merchandise',
  Donation = 'Donation',
  PrepaidSubscription = 'Prepaid Subscription',
}
