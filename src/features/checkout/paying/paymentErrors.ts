export const PAYMENT_ERROR =
  'We could not process your payment. Confirm that your card information is correct and try again. Please contact support if this issue persists.';

export const PAST_DUE_ERROR = 'Your account is past due, please update payment information before making changes.';

export const PAUSED_ERROR = 'This membership is paused. Please unpause it before you change the plan.';

export const UPDATE_SUBSCRIPTION_ERROR =
  'We could not update your subscription. Confirm that your payment information is up to date and try again. Please contact support if this issue persists.';

export const PROMO_CODE_GONE = "This promo code can't be used any more. Please remove it, and try again.";

export const PROMO_CODE_ERROR =
  'The plan was changed, but we could not confirm that the promo code was applied. Please contact support.';

export const VEHICLE_ERROR = 'There must be a selected vehicle to add a subscription.';
