export enum EWebhookEvent {
  SubscriptionCreated = 'SUBSCRIPTION_CREATED',
  SubscriptionCanceled = 'SUBSCRIPTION_CANCELED',
  SubscriptionScheduledToCancel = 'SUBSCRIPTION_SCHEDULED_TO_CANCEL',
  SubscriptionPastDue = 'SUBSCRIPTION_PAST_DUE',
  MemberWashRedeemed = 'MEMBER_WASH_REDEEMED',
  PayPerWashRedeemed = 'PAY_PER_WASH_REDEEMED',
}
