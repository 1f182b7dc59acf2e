/** What the button on a popup's page does. */
export enum EButtonActionOptions {
  SubscriptionPromotion = 'SUBSCRIPTION_PROMOTION',
  InAppRedirect = 'IN_APP_REDIRECT',
  ExternalUrl = 'EXTERNAL_URL',
  WashPromotion = 'WASH_PROMOTION',
}
