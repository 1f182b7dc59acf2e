import { namesake } from '@/common/lists/namesake';

export enum EEmailTemplateTypeId {
  ATTENDANT_MODE_SIGN_UP = 1,
  AUTO_CANCEL_SUBSCRIPTION = 2,
  AUTO_CANCEL_SUBSCRIPTION_CANCELED = 3,
  AUTO_CANCEL_SUBSCRIPTION_EXTENDED = 4,
  EMPLOYEE_WELCOME = 5,
  FAMILY_PLAN_SIGN_UP = 6,
  FLEET_PAY_PER_WASH_WELCOME = 7,
  FLEET_WELCOME = 8,
  GIFT_CARD = 9,
  LOW_CODE_NOTIFICATION = 10,
  LOYALTY_WASH_EXPIRATION = 11,
  MEMBERSHIP_COMMUNICATIONS = 12,
  PREPAID_WASH_EXPIRATION = 13,
  PREPAID_PLANS = 14,
  PREPAID_WASHES = 15,
  REMOTE_WASH_EXPIRATION = 16,
  RENEWAL_REMINDER = 17,
  SELF_SIGN_UP = 18,
  SPINNER_PRIZE_RECEIVED = 19,
  SUBSCRIPTION_CANCELED = 20,
  UPDATE_PAYMENT_METHOD = 21,
  WASH_EXPIRING_MARKETING = 22,
  WIN_BACK = 23,
  RETAIL_COMMUNICATIONS = 24,
  ATTENDANT_PIN = 25,
  SUBSCRIPTION_RECEIPT = 26,
}

export enum EEmailTemplateTypeLabel {
  ATTENDANT_MODE_SIGN_UP = 'Attendant Mode Sign Up',
  AUTO_CANCEL_SUBSCRIPTION = 'Auto Cancel Subscription',
  AUTO_CANCEL_SUBSCRIPTION_CANCELED = 'Auto Cancel Subscription Canceled',
  AUTO_CANCEL_SUBSCRIPTION_EXTENDED = 'Auto Cancel Subscription Extended',
  EMPLOYEE_WELCOME = 'Employee Welcome',
  FAMILY_PLAN_SIGN_UP = 'Family Plan sign up',
  FLEET_PAY_PER_WASH_WELCOME = 'Fleet Pay Per Wash Welcome',
  FLEET_WELCOME = 'Fleet Welcome',
  GIFT_CARD = 'Gift Card',
  LOW_CODE_NOTIFICATION = 'Low Code Notification',
  LOYALTY_WASH_EXPIRATION = 'Loyalty Wash Expiration',
  MEMBERSHIP_COMMUNICATIONS = 'Membership Communications',
  PREPAID_WASH_EXPIRATION = 'Prepaid Wash Expiration',
  PREPAID_PLANS = 'Prepaid Plans',
  PREPAID_WASHES = 'Prepaid Washes',
  REMOTE_WASH_EXPIRATION = 'Remote Wash Expiration',
  RENEWAL_REMINDER = 'Renewal Reminder',
  SELF_SIGN_UP = 'Self Sign Up',
  SPINNER_PRIZE_RECEIVED = 'Spinner Prize Received',
  SUBSCRIPTION_CANCELED = 'Subscription Canceled',
  UPDATE_PAYMENT_METHOD = 'Update Payment Method',
  WASH_EXPIRING_MARKETING = 'Wash Expiring Marketing',
  WIN_BACK = 'Win Back',
  RETAIL_COMMUNICATIONS = 'Retail Communications',
  ATTENDANT_PIN = 'Attendant Pin',
  SUBSCRIPTION_RECEIPT = 'Subscription Payment Receipt',
}

/** Whether a template of this kind may be created. */
export const emailTemplateTypeAllowCreateMappings: Record<EEmailTemplateTypeId, boolean> = {
  [EEmailTemplateTypeId.ATTENDANT_MODE_SIGN_UP]: true,
  [EEmailTemplateTypeId.AUTO_CANCEL_SUBSCRIPTION]: true,
  [EEmailTemplateTypeId.AUTO_CANCEL_SUBSCRIPTION_CANCELED]: true,
  [EEmailTemplateTypeId.AUTO_CANCEL_SUBSCRIPTION_EXTENDED]: true,
  [EEmailTemplateTypeId.EMPLOYEE_WELCOME]: false,
  [EEmailTemplateTypeId.FAMILY_PLAN_SIGN_UP]: false,
  [EEmailTemplateTypeId.FLEET_PAY_PER_WASH_WELCOME]: false,
  [EEmailTemplateTypeId.FLEET_WELCOME]: false,
  [EEmailTemplateTypeId.GIFT_CARD]: false,
  [EEmailTemplateTypeId.LOW_CODE_NOTIFICATION]: false,
  [EEmailTemplateTypeId.LOYALTY_WASH_EXPIRATION]: true,
  [EEmailTemplateTypeId.MEMBERSHIP_COMMUNICATIONS]: true,
  [EEmailTemplateTypeId.PREPAID_WASH_EXPIRATION]: true,
  [EEmailTemplateTypeId.PREPAID_PLANS]: false,
  [EEmailTemplateTypeId.PREPAID_WASHES]: false,
  [EEmailTemplateTypeId.REMOTE_WASH_EXPIRATION]: true,
  [EEmailTemplateTypeId.RENEWAL_REMINDER]: true,
  [EEmailTemplateTypeId.SELF_SIGN_UP]: true,
  [EEmailTemplateTypeId.SPINNER_PRIZE_RECEIVED]: false,
  [EEmailTemplateTypeId.SUBSCRIPTION_CANCELED]: true,
  [EEmailTemplateTypeId.UPDATE_PAYMENT_METHOD]: true,
  [EEmailTemplateTypeId.WASH_EXPIRING_MARKETING]: true,
  [EEmailTemplateTypeId.WIN_BACK]: true,
  [EEmailTemplateTypeId.RETAIL_COMMUNICATIONS]: true,
  [EEmailTemplateTypeId.ATTENDANT_PIN]: false,
  [EEmailTemplateTypeId.SUBSCRIPTION_RECEIPT]: false,
};

export function mapEmailTemplateTypeIdToLabel(id: unknown) {
  const label = namesake(EEmailTemplateTypeId, EEmailTemplateTypeLabel, id);
  return label && !UNMAPPED.includes(label) ? label : undefined;
}

/** These have a label, but are never looked up by their id. */
const UNMAPPED = [EEmailTemplateTypeLabel.RETAIL_COMMUNICATIONS, EEmailTemplateTypeLabel.ATTENDANT_PIN];
