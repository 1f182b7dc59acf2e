import { EIntervalType, EPriceType } from '@/common';
import type { Product, ProductPrice } from '@/features/products/Product';

export type SandboxPrice = ProductPrice;

/** The membership plans, the smallest first. The last one is sold on top of others. */
export function createProducts() {
  return [
    product(1, 'Bright', ['Exterior wash', 'Spot-free rinse and dry'], 1999),
    product(2, 'Shine', ['All of Bright', 'Wheel scrub', 'Undercarriage rinse'], 2799, { upsellIds: [4] }),
    product(3, 'Gloss', ['All of Shine', 'Triple foam', 'Rain guard'], 3499, {
      upsellIds: [4],
      banner: 'Most Popular',
      yearAhead: 34990,
    }),
    product(4, 'Mirror', ['All of Gloss', 'Ceramic seal with each wash'], 4299, { isUpsell: true }),
  ];
}

/** The platform sends metadata as a record with some prices, and as the JSON text of one with others. */
export const describeMetadata = ({ id, metadata }: SandboxPrice) => (id % 2 ? JSON.stringify(metadata) : metadata);

interface ProductExtras {
  isUpsell?: boolean;
  upsellIds?: number[];
  banner?: string;
  /** What a year costs that is paid at once. */
  yearAhead?: number;
}

function product(
  id: number,
  name: string,
  brings: string[],
  monthly: number,
  { isUpsell = false, upsellIds = [], banner, yearAhead }: ProductExtras = {},
): Product {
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
    app_description: `<ul>${brings.map(item => `<li>${item}</li>`).join('')}</ul>`,
    display_banner: !!banner,
    banner_text: banner ?? null,
    is_upsell: isUpsell,
    active: true,
    ordinal: id,
    end_user_plan_menu_image_url: null,
    attendant_mode_plan_menu_image_url: null,
    prices: [
      price(1, monthly, EPriceType.Standard, 1),
      price(2, monthly * 11, EPriceType.Standard, 1, EIntervalType.YEAR),
      price(3, monthly + 300, EPriceType.Standard, 2),
      price(4, (monthly + 300) * 11, EPriceType.Standard, 2, EIntervalType.YEAR),
      price(5, monthly - 500, EPriceType.Fleet, 1),
      price(6, monthly - 500, EPriceType.Fleet, 2),
      price(7, 500, EPriceType.Employee, 1),
      price(8, 500, EPriceType.Employee, 2),
      ...(yearAhead
        ? [
            {
              ...price(9, yearAhead, EPriceType.Standard, 1, EIntervalType.YEAR),
              prepaid_price_in_cents: yearAhead,
            },
          ]
        : []),
    ],
    upsellPlanMappings: upsellIds.map(upsell_plan_id => ({ upsell_plan_id })),
    basePlanMappings: isUpsell ? [{ base_plan_id: 2 }, { base_plan_id: 3 }] : [],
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
