import { EProductCategoryId } from '@/common/commerce/EProductCategoryId';
import { ESubscriptionSource } from './ESubscriptionSource';

export function canApplyToPayPerWash(categoryId: EProductCategoryId): boolean {
  return PAY_PER_WASH_CATEGORIES.includes(categoryId);
}

export function canApplyToSubscription(categoryId: EProductCategoryId, source: ESubscriptionSource): boolean {
  return categoryId === EProductCategoryId.Subscription || categoryId === CATEGORY_BY_SOURCE[source];
}

const PAY_PER_WASH_CATEGORIES = [
  EProductCategoryId.AddOn,
  EProductCategoryId.WashType,
  EProductCategoryId.PayPerWashInvoice,
];

const CATEGORY_BY_SOURCE: Record<ESubscriptionSource, EProductCategoryId | undefined> = {
  [ESubscriptionSource.Legacy]: EProductCategoryId.SubscriptionLegacy,
  [ESubscriptionSource.New]: EProductCategoryId.SubscriptionNew,
  [ESubscriptionSource.Existing]: EProductCategoryId.SubscriptionChange,
  [ESubscriptionSource.Unknown]: undefined,
};
