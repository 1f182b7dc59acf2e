import { EIntervalType, EPriceType } from '@/common';
import type { Product, ProductPrice } from '@/features/products/Product';

export type SandboxPrice = ProductPrice;

/** The membership plans, the smallest first. */
export function createProducts() {
  return [
    product(1, 'Bright', 'Exterior wash and dry', 1999),
    product(2, 'Shine', 'Bright with wheel scrub and undercarriage rinse', 2799),
    product(3, 'Gloss', 'Shine with triple foam and rain guard', 3499),
    product(4, 'Mirror', 'Everything we have, with ceramic seal', 4299),
  ];
}

function product(id: number, name: string, app_description: string, monthly: number): Product {
  const price = (
    number: number,
    amount: number,
    Type: EPriceType,
    PriceGroupId: number,
    interval_type = EIntervalType.MONTH,
  ) => createPrice({ id: id * 100 + number, product_id: id, amount, interval_type }, { Type, PriceGroupId });

  return {
    id,
    name,
    app_description,
    display_banner: false,
    banner_text: null,
    is_upsell: false,
    active: true,
    ordinal: id,
    end_user_plan_menu_image_url: `sandbox://images/plan/${id}.svg`,
    attendant_mode_plan_menu_image_url: `sandbox://images/plan/${id}.svg`,
    prices: [
      price(1, monthly, EPriceType.Standard, 1),
      price(2, monthly * 11, EPriceType.Standard, 1, EIntervalType.YEAR),
      price(3, monthly + 300, EPriceType.Standard, 2),
      price(4, (monthly + 300) * 11, EPriceType.Standard, 2, EIntervalType.YEAR),
      price(5, monthly - 500, EPriceType.Fleet, 1),
      price(6, monthly - 500, EPriceType.Fleet, 2),
      price(7, 500, EPriceType.Employee, 1),
      price(8, 500, EPriceType.Employee, 2),
    ],
    upsellPlanMappings: id < 4 ? [{ upsell_plan_id: id + 1 }] : [],
    basePlanMappings: id > 1 ? [{ base_plan_id: id - 1 }] : [],
    planPriceGroupImages: [],
  };
}

function createPrice(
  price: Pick<ProductPrice, 'id' | 'product_id' | 'amount' | 'interval_type'>,
  customers: Pick<ProductPrice['metadata'], 'Type' | 'PriceGroupId'>,
): ProductPrice & { ordinal: number } {
  return {
    ...price,
    ordinal: price.id,
    active: true,
    interval_count: 1,
    prepaid_price_in_cents: null,
    stripe_price_id: `price_sandbox_${price.id}`,
    parent_product_price_id: null,
    promotionCode: null,
    metadata: {
      ...customers,
      // The second vehicle and every further one cost less.
      Tiers: [{ AmountPerUnit: price.amount, UpToQuantity: 1 }, { AmountPerUnit: Math.round(price.amount * 0.8) }],
    },
  };
}
