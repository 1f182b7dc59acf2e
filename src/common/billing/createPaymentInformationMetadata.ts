import { ETransactionTypeKey } from '@/common/commerce/ETransactionTypeKey';
import { EAppId } from '@/common/server/applications';
import type { StripeMetadata } from './StripeMetadata';

export const STRIPE_PAYMENT_METADATA_LOCATION_KEY = 'locationId';
export const STRIPE_PAYMENT_METADATA_ACCOUNT_KEY = 'accountId';

/** What a payment is for. The members that count depend on its type. */
export interface PaymentInformation {
  type?: string;
  appId?: string;
  locationId?: string;
  accountId?: string;
  prepaidPlanPromotionId?: number | string;
  productId?: number | string;
  prepaidWashPromotionId?: number | string;
  priceGroupId?: number | string;
  washTypeId?: string;
  checkoutId?: number | string;
  createdByAdminId?: string;
  kioskId?: number | string;
  externalPaymentId?: string;
  organizationName?: string;
}

/** The metadata with which a payment is found again by site, account and sale. */
export function createPaymentInformationMetadata(information: PaymentInformation): StripeMetadata {
  const create = METADATA_BY_TYPE[information.type ?? ''];
  if (!create) throw new Error('Unknown stripe invoice type');

  return create(information, {
    [STRIPE_PAYMENT_METADATA_LOCATION_KEY]: information.locationId ?? '',
    [STRIPE_PAYMENT_METADATA_ACCOUNT_KEY]: information.accountId ?? '',
  });
}

type SiteAndAccount = { locationId: string; accountId: string };
type CreateMetadata = (information: PaymentInformation, siteAndAccount: SiteAndAccount) => StripeMetadata;

const METADATA_BY_TYPE: Partial<Record<string, CreateMetadata>> = {
  [ETransactionTypeKey.GiftCard]: ({ appId, type }, siteAndAccount) => ({
    appId,
    type,
    giftCard: '1',
    ...siteAndAccount,
  }),
  [ETransactionTypeKey.PrepaidPlan]: (information, siteAndAccount) => ({
    appId: information.appId,
    type: information.type,
    prepaidPlanPromotionId: requiredId(information, 'prepaidPlanPromotionId'),
    productId: requiredId(information, 'productId'),
    ...siteAndAccount,
  }),
  [ETransactionTypeKey.PrepaidSubscription]: ({ appId, type }, siteAndAccount) => ({ appId, type, ...siteAndAccount }),
  [ETransactionTypeKey.PrepaidWash]: (information, siteAndAccount) => ({
    appId: information.appId,
    type: information.type,
    prepaidWashPromotionId: requiredId(information, 'prepaidWashPromotionId'),
    washTypeId: information.washTypeId,
    priceGroupId: requiredId(information, 'priceGroupId'),
    ...siteAndAccount,
  }),
  [ETransactionTypeKey.OnSiteWash]: createWashMetadata,
  [ETransactionTypeKey.RemoteWash]: createWashMetadata,
  [ETransactionTypeKey.SelfServiceWash]: (information, siteAndAccount) => {
    requireSite(siteAndAccount, 'self service wash');
    return {
      appId: EAppId.Kiosk,
      type: information.type,
      kioskId: requiredId(information, 'kioskId'),
      externalPaymentId: information.externalPaymentId ?? '',
      ...siteAndAccount,
    };
  },
  [ETransactionTypeKey.Merchandise]: ({ type, createdByAdminId = '' }, siteAndAccount) => {
    requireSite(siteAndAccount, 'merchandise');
    return { appId: EAppId.App, type, createdByAdminId, ...siteAndAccount };
  },
  [ETransactionTypeKey.Donation]: ({ appId, type, createdByAdminId = '', organizationName }, siteAndAccount) => {
    requireSite(siteAndAccount, 'donation');
    return { appId, type, createdByAdminId, organizationName, ...siteAndAccount };
  },
} satisfies Record<ETransactionTypeKey, CreateMetadata>;

function createWashMetadata(information: PaymentInformation, siteAndAccount: SiteAndAccount): StripeMetadata {
  requireSite(siteAndAccount, 'on site wash');

  const { appId, type, createdByAdminId = '' } = information;
  const checkout = () => ({
    appId,
    type,
    checkoutId: requiredId(information, 'checkoutId'),
    createdByAdminId,
    ...siteAndAccount,
  });

  switch (appId) {
    case EAppId.App:
    case EAppId.ExternalApi:
      return checkout();
    case EAppId.Kiosk:
      return { kioskId: requiredId(information, 'kioskId'), ...checkout() };
    default:
      throw new Error(`Invalid app ID: ${appId}`);
  }
}

function requireSite({ locationId }: SiteAndAccount, sale: string) {
  if (!locationId) throw new Error(`LocationId is required for ${sale}`);
}

function requiredId(
  information: PaymentInformation,
  name: 'checkoutId' | 'kioskId' | 'prepaidPlanPromotionId' | 'prepaidWashPromotionId' | 'priceGroupId' | 'productId',
) {
  const id = information[name];
  if (id == null || id === '') throw new Error(`${name} is required for ${information.type}`);
  return String(id);
}
