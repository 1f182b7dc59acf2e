export enum EPopupType {
  Deal = 'Deal Popup',
  RateApp = 'Rate this App',
  PageBuilder = 'Page Builder',
  Url = 'URL',
  InAppRedirect = 'In App Redirect',
  Survey = 'Survey',
  Animation = 'Animation',
  SubscriptionCancellation = 'Subscription Cancellation',
}
