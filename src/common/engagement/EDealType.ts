/** How a deal is redeemed. */
export enum EDealType {
  Code = 'Code',
  Image = 'Image',
  URL = 'URL',
  SubscriptionPromotion = 'Subscription Promotion',
  InAppRedirect = 'In App Redirect',
  WashPromotion = 'Wash Promotion',
  SubscriptionUpgradePromotion = 'Subscription Upgrade Promotion',
}
