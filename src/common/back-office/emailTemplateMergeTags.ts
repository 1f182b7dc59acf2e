import { EEmailTemplateTypeId } from './EEmailTemplateTypeId';
import { EMAIL_MERGE_TAGS } from './emailMergeTags';

/**
 * A placeholder as the e-mail editor takes it: its name in the editor's list, its text in the
 * template, and what the preview shows in its place.
 */
export interface UnlayerMergeTag {
  name: string;
  value: string;
  sample: string;
}

export const EMAIL_TEMPLATE_TYPE_TO_UNLAYER_MERGE_TAGS_MAPPING: Record<
  EEmailTemplateTypeId,
  Record<string, UnlayerMergeTag>
> = {
  [EEmailTemplateTypeId.ATTENDANT_MODE_SIGN_UP]: mergeTags(
    'name',
    'nameFirstAndLast',
    'planName',
    'email',
    'billingDate',
    'membershipFee',
    'term',
    'appliedCouponName',
    'licensePlate',
    'stripeInvoiceUrl',
    'emailUnsubscribeUrl',
  ),
  [EEmailTemplateTypeId.AUTO_CANCEL_SUBSCRIPTION]: mergeTags(
    'autoCancelDate',
    'vehicleId',
    'accountId',
    'emailUnsubscribeUrl',
  ),
  [EEmailTemplateTypeId.AUTO_CANCEL_SUBSCRIPTION_CANCELED]: mergeTags(
    'autoCancelDate',
    'vehicleId',
    'accountId',
    'emailUnsubscribeUrl',
  ),
  [EEmailTemplateTypeId.AUTO_CANCEL_SUBSCRIPTION_EXTENDED]: mergeTags(
    'name',
    'planName',
    'planPrice',
    'emailUnsubscribeUrl',
  ),
  [EEmailTemplateTypeId.EMPLOYEE_WELCOME]: mergeTags(
    'email',
    'businessName',
    'password',
    'promoCodeRow',
    'role',
    'emailUnsubscribeUrl',
    'oneLinkUrl',
  ),
  [EEmailTemplateTypeId.FAMILY_PLAN_SIGN_UP]: mergeTags(
    'accountAuthorizerName',
    'recipientName',
    'familyName',
    'emailUnsubscribeUrl',
  ),
  [EEmailTemplateTypeId.FLEET_PAY_PER_WASH_WELCOME]: mergeTags(
    'accountAuthorizerName',
    'recipientName',
    'fleetName',
    'fleetManager',
    'emailUnsubscribeUrl',
  ),
  [EEmailTemplateTypeId.FLEET_WELCOME]: mergeTags(
    'accountAuthorizerName',
    'recipientName',
    'fleetName',
    'fleetManager',
    'emailUnsubscribeUrl',
  ),
  [EEmailTemplateTypeId.GIFT_CARD]: mergeTags(
    'dollarAmount',
    'giftCardCode',
    'giftCardName',
    'giftCardMessage',
    'giftCardSenderName',
    'qrCode',
    'emailUnsubscribeUrl',
  ),
  [EEmailTemplateTypeId.LOW_CODE_NOTIFICATION]: mergeTags(
    'codeBucketName',
    'washType',
    'codesRemaining',
    'typicalBatchSize',
    'addOnNames',
    'emailUnsubscribeUrl',
  ),
  [EEmailTemplateTypeId.LOYALTY_WASH_EXPIRATION]: mergeTags(
    'name',
    'nameFirstAndLast',
    'email',
    'washType',
    'expirationDate',
    'emailUnsubscribeUrl',
  ),
  [EEmailTemplateTypeId.MEMBERSHIP_COMMUNICATIONS]: mergeTags(
    'name',
    'nameFirstAndLast',
    'planName',
    'email',
    'billingDate',
    'membershipFee',
    'term',
    'appliedCouponName',
    'licensePlate',
    'emailUnsubscribeUrl',
  ),
  [EEmailTemplateTypeId.PREPAID_WASH_EXPIRATION]: mergeTags(
    'name',
    'nameFirstAndLast',
    'email',
    'washType',
    'expirationDate',
    'emailUnsubscribeUrl',
  ),
  [EEmailTemplateTypeId.PREPAID_PLANS]: mergeTags(
    'recipientName',
    'code',
    'senderMessage',
    'quantity',
    'senderName',
    'stripeProduct',
    'emailUnsubscribeUrl',
  ),
  [EEmailTemplateTypeId.PREPAID_WASHES]: mergeTags(
    'recipientName',
    'washType',
    'code',
    'senderMessage',
    'quantity',
    'senderName',
    'emailUnsubscribeUrl',
  ),
  [EEmailTemplateTypeId.REMOTE_WASH_EXPIRATION]: mergeTags(
    'name',
    'nameFirstAndLast',
    'email',
    'washType',
    'expirationDate',
    'emailUnsubscribeUrl',
  ),
  [EEmailTemplateTypeId.RENEWAL_REMINDER]: mergeTags(
    'name',
    'planName',
    'membershipFee',
    'term',
    'renewalDate',
    'emailUnsubscribeUrl',
  ),
  [EEmailTemplateTypeId.SELF_SIGN_UP]: mergeTags(
    'name',
    'nameFirstAndLast',
    'planName',
    'email',
    'billingDate',
    'membershipFee',
    'term',
    'appliedCouponName',
    'licensePlate',
    'stripeInvoiceUrl',
    'emailUnsubscribeUrl',
  ),
  [EEmailTemplateTypeId.SPINNER_PRIZE_RECEIVED]: mergeTags(
    'gameName',
    'prizeName',
    'userName',
    'userEmail',
    'emailUnsubscribeUrl',
  ),
  [EEmailTemplateTypeId.SUBSCRIPTION_CANCELED]: mergeTags(
    'name',
    'planName',
    'licensePlate',
    'billingEndDate',
    'cancellationDate',
    'vehicleInfo',
    'emailUnsubscribeUrl',
  ),
  [EEmailTemplateTypeId.UPDATE_PAYMENT_METHOD]: mergeTags('name', 'emailUnsubscribeUrl'),
  [EEmailTemplateTypeId.WASH_EXPIRING_MARKETING]: mergeTags('name', 'nameFirstAndLast', 'email', 'emailUnsubscribeUrl'),
  [EEmailTemplateTypeId.WIN_BACK]: mergeTags('emailUnsubscribeUrl'),
  [EEmailTemplateTypeId.RETAIL_COMMUNICATIONS]: mergeTags('emailUnsubscribeUrl', 'name', 'nameFirstAndLast', 'email'),
  [EEmailTemplateTypeId.ATTENDANT_PIN]: mergeTags('businessName', 'attendantPin', 'emailUnsubscribeUrl'),
  [EEmailTemplateTypeId.SUBSCRIPTION_RECEIPT]: {
    planName: { ...mergeTag('planName'), sample: 'Unlimited Wash Club' },
    ...mergeTags(
      'customerName',
      'receiptNumber',
      'invoiceDate',
      'billingPeriod',
      'subtotal',
      'salesTax',
      'amountPaid',
      'cardLast4',
      'emailUnsubscribeUrl',
    ),
  },
};

type TagKey = keyof typeof EMAIL_MERGE_TAGS;

function mergeTags(...keys: TagKey[]): Record<string, UnlayerMergeTag> {
  return Object.fromEntries(keys.map(key => [key, mergeTag(key)]));
}

function mergeTag(key: TagKey): UnlayerMergeTag {
  return { ...EMAIL_MERGE_TAGS[key], value: `{{${key}}}` };
}
