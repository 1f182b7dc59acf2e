import { STRIPE_INTERVAL_MAPPING } from '@/common/billing/EStripeIntervalId';
import type { Price } from '@/common/billing/Price';
import { getStripeBaseTierUnitAmountInCents } from '@/common/billing/priceMetadata';
import type { PrepaidPlanPromotion, PrepaidPromotionDetail, PrepaidWashPromotion } from './PrepaidPromotion';
import {
  getNumberOfWashesTotal,
  getTotalPriceBasedOnPromotionType,
  getWashTypePrice,
  type WashTypePricing,
} from './washPromotionPrices';

/** What a purchase costs without and with its promotion, in dollars. */
export interface PromotionCost {
  originalPrice: number;
  discountedPrice: number;
  /** 0 for a plan. */
  totalWashes: number;
}

/** As entered: a number, or the text of a field. */
type EnteredQuantity = number | string | null | undefined;

export function getWashPromotionCostData(
  quantity: EnteredQuantity,
  washType: WashTypePricing | null | undefined,
  promotion: PrepaidWashPromotion,
): PromotionCost | undefined {
  const count = allowedQuantity(quantity, promotion.prepaidPromotionDetail);
  const washPrice = getWashTypePrice(washType);
  if (count === undefined || washPrice === undefined) return undefined;

  const totalWashes = getNumberOfWashesTotal(count, promotion);
  return {
    originalPrice: totalWashes * washPrice,
    totalWashes,
    discountedPrice: getTotalPriceBasedOnPromotionType(washPrice, count, promotion),
  };
}

export interface PricedPlan {
  prices?: Pick<Price, 'active' | 'interval_count' | 'interval_type' | 'metadata'>[] | null;
}

export function getPlanPromotionCostData(
  quantity: EnteredQuantity,
  plan: PricedPlan | null | undefined,
  promotion: PrepaidPlanPromotion,
  priceGroupId: number | null | undefined,
): PromotionCost | undefined {
  const count = allowedQuantity(quantity, promotion.prepaidPromotionDetail);
  if (count === undefined || !priceGroupId) return undefined;

  const intervalType = STRIPE_INTERVAL_MAPPING[promotion.stripe_interval_id];
  const price = plan?.prices?.find(
    ({ active, interval_type, interval_count, metadata }) =>
      active &&
      metadata.PriceGroupId === priceGroupId &&
      interval_type === intervalType &&
      interval_count === (promotion.interval_count ?? 1),
  );
  if (!price) return undefined;

  return {
    originalPrice: (getStripeBaseTierUnitAmountInCents(price.metadata) * count) / 100,
    discountedPrice: (promotion.fixed_price_purchase_amount_in_cents * count) / 100,
    totalWashes: 0,
  };
}

function allowedQuantity(quantity: EnteredQuantity, { purchase_limit }: PrepaidPromotionDetail) {
  const count = Number(quantity);
  return count >= 1 && count <= (purchase_limit || Number.POSITIVE_INFINITY) ? count : undefined;
}
