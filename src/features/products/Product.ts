import type { EIntervalType, Price } from '@/common';

/** A membership plan, with the prices that it is sold at. */
export interface Product extends PlanMenuImages {
  id: number;
  name: string;
  /** Of the payment provider. */
  stripe_product_id?: string | null;
  active: boolean;
  ordinal: number;
  prices: ProductPrice[];
  /** HTML. */
  app_description?: string | null;
  display_banner?: boolean | null;
  banner_text?: string | null;
  /** Sold on top of another plan. */
  is_upsell?: boolean | null;
  /** The plans that are offered on top of this one. */
  upsellPlanMappings: { upsell_plan_id: number }[];
  /** The plans that this one extends. */
  basePlanMappings: { base_plan_id: number }[];
  /** The pictures of the asked price group, which go before the plan's own. */
  planPriceGroupImages: (PlanMenuImages & { price_group_id: number })[];
}

interface PlanMenuImages {
  end_user_plan_menu_image_url?: string | null;
  attendant_mode_plan_menu_image_url?: string | null;
}

export interface ProductPrice extends Price {
  product_id: number;
  amount: number;
  interval_type: EIntervalType;
  interval_count: number;
  stripe_price_id: string;
  /** Set on a price that belongs under another one of the same plan. */
  parent_product_price_id?: number | null;
  /** Only while it is active. */
  promotionCode?: { id: string; code: string } | null;
}
