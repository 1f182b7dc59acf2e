import {
  EPrepaidPromotionType,
  type PrepaidPlanPromotion,
  type PrepaidPromotionDetail,
  type PrepaidWashPromotion,
} from '@/common';

/** Something that is sold ahead of its use: a wash book or a prepaid plan. */
export type PrepaidPromotion = WashPromotion | PlanPromotion;

/** Wash books and plans are numbered apart, so that an id alone names no promotion. */
export interface PromotionKey {
  promotionId: number;
  promotionType: EPrepaidPromotionType;
}

/** Washes of one type. */
export interface WashPromotion extends WashPromotionRow {
  prepaidPromotionDetail: PromotionDetail & { prepaidWashPromotion: WashPromotionRow; prepaidPlanPromotion?: null };
}

/** Months of a membership. */
export interface PlanPromotion extends PlanPromotionRow {
  prepaidPromotionDetail: PromotionDetail & { prepaidPlanPromotion: PlanPromotionRow; prepaidWashPromotion?: null };
}

export interface WashPromotionRow extends Omit<PrepaidWashPromotion, 'prepaidPromotionDetail'> {
  id: number;
  prepaid_promotion_detail_id: number;
  /** What it can be bought for, by the external ids; every wash type of the site where there are none. */
  prepaidWashPromotionWashTypes?: { wash_type_id: string }[] | null;
}

export interface PlanPromotionRow extends Omit<PrepaidPlanPromotion, 'prepaidPromotionDetail'> {
  id: number;
  /** What it can be bought for. */
  prepaidPlanPromotionPlans?: { id: number; product_id: number }[] | null;
}

/** What the shop window shows of a promotion. */
export interface PromotionDetail extends PrepaidPromotionDetail {
  id: number;
  name: string;
  sub_title?: string | null;
  /** HTML. */
  description?: string | null;
  tile_image_url?: string | null;
  detail_image_url?: string | null;
  ordinal: number;
}

export function getPromotionKey(promotion: PrepaidPromotion): PromotionKey {
  return {
    promotionId: promotion.id,
    promotionType: isWashPromotion(promotion) ? EPrepaidPromotionType.Wash : EPrepaidPromotionType.Plan,
  };
}

/** A link to a promotion may name no kind. Then the first of that id is meant. */
export function findPromotion(
  promotions: readonly PrepaidPromotion[] | undefined,
  { promotionId, promotionType }: Partial<PromotionKey>,
) {
  return promotions?.find(promotion => {
    const key = getPromotionKey(promotion);
    return key.promotionId === promotionId && (!promotionType || key.promotionType === promotionType);
  });
}

export function isWashPromotion(promotion: PrepaidPromotion): promotion is WashPromotion {
  return !!promotion.prepaidPromotionDetail.prepaidWashPromotion;
}

export function isPlanPromotion(promotion: PrepaidPromotion): promotion is PlanPromotion {
  return !isWashPromotion(promotion);
}
