/** The product categories as the metadata of a coupon numbers them. */
export enum EProductCategoryId {
  AddOn = 1,
  WashType = 2,
  PayPerWashInvoice = 3,
  Subscription = 4,
  SubscriptionLegacy = 5,
  SubscriptionNew = 6,
  Tip = 7,
  GiftCard = 8,
  Merchandise = 9,
  PrepaidWashPromotion = 10,
  GiftCardPurchase = 11,
  Surcharge = 12,
  PrepaidPlanPromotion = 13,
  SubscriptionChange = 14,
  PrepaidSubscription = 15,
}
