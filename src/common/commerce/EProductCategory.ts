/** The `Type` in the metadata of an invoice line. */
export enum EProductCategory {
  AddOn = 'AddOn',
  WashType = 'WashType',
  PayPerWashInvoice = 'PayPerWashInvoice',
  Subscription = 'Subscription',
  SubscriptionLegacy = 'SubscriptionLegacy',
  SubscriptionNew = 'SubscriptionNew',
  Tip = 'Tip',
  GiftCard = 'GiftCard',
  Merchandise = 'Merchandise',
  PrepaidWashPromotion = 'PrepaidWashPromotion',
  GiftCardPurchase = 'GiftCardPurchase',
  Surcharge = 'Surcharge',
  PrepaidPlanPromotion = 'PrepaidPlanPromotion',
  SubscriptionChange = 'SubscriptionChange',
  PrepaidSubscription = 'PrepaidSubscription',
}
