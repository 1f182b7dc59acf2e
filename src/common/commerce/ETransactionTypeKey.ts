/** What a payment was for: the `type` in payment metadata and in history entries. */
export enum ETransactionTypeKey {
  OnSiteWash = 'ON_SITE_WASH',
  PrepaidWash = 'PREPAID_WASH',
  PrepaidPlan = 'PREPAID_PLAN',
  GiftCard = 'GIFT_CARD',
  RemoteWash = 'REMOTE_WASH',
  SelfServiceWash = 'SELF_SERVICE_WASH',
  Merchandise = 'MERCHANDISE',
  Donation = 'DONATION',
  PrepaidSubscription = 'PREPAID_SUBSCRIPTION',
}
