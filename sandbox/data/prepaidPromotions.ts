import { EAccountTypeId, EStripeIntervalId } from '@/common';
import type {
  PlanPromotionRow,
  PromotionDetail,
  WashPromotionRow,
} from '@/features/prepaid-promotions/PrepaidPromotion';
import { inDays } from './inDays';

export type SandboxWashBook = WashPromotionRow & { prepaidPromotionDetail: PromotionDetail };
export type SandboxPlanPromotion = PromotionDetail & { prepaidPlanPromotion: PlanPromotionRow } & Record<
    string,
    unknown
  >;

/** What somebody has bought ahead of its use. */
export interface SandboxPrepaidPurchase {
  id: number;
  /** Missing on those that were made elsewhere. */
  invoiceId?: string;
  userId: string;
  detail: PromotionDetail;
  /** How often the promotion is bought. */
  quantity: number;
  /** For all of them, in cents. */
  amount: number;
  /** What it is for. */
  content: PrepaidContent;
  recipients: SandboxRecipient[];
  /** When the recipients got it. */
  completed: string;
}

export type PrepaidContent =
  { washTypeId: number } | { productId: number; stripeIntervalId: EStripeIntervalId; intervalCount: number };

/** Someone who has a part of a purchase, and the code that they load it with. */
export interface SandboxRecipient {
  id: number;
  firstName: string;
  lastName?: string | null;
  email: string;
  quantity: number;
  /** Also of a wash book that is sold as a card: it stands on the card. */
  code: string;
  redeemed_on: string | null;
  /** What has become of the washes on a card. Missing for whoever gets theirs by e-mail. */
  uses?: { redeemed: number; voided: number; reserved: number };
}

/** A plan that somebody has yet to begin. */
export interface SandboxPrepaidPlan {
  id: number;
  userId: string;
  purchased: string;
  plan: Extract<PrepaidContent, { productId: number }>;
}

export function createWashBooks(): SandboxWashBook[] {
  return [
    washBook(1, detail(1, 'Six for Five', 'Five washes, and one on us'), {
      purchase_quantity: 5,
      promotion_quantity: 1,
    }),
    washBook(2, detail(2, 'Shine Ten Pack', 'Ten Shine washes for $99', { purchase_limit: 3 }), {
      purchase_quantity: 10,
      amount: 99,
      prepaidWashPromotionWashTypes: [{ wash_type_id: 'wash-2' }],
    }),
  ];
}

/** Wash books have the same ids: the two are numbered apart. */
export function createPlanPromotions(): SandboxPlanPromotion[] {
  return [
    planPromotion(1, detail(3, 'A Month to Give', 'One month of clean cars'), EStripeIntervalId.Month, 2499, [1, 2]),
    planPromotion(2, detail(4, 'A Year of Gloss', 'Twelve months, paid at once'), EStripeIntervalId.Year, 32900, [3]),
  ];
}

/** Fay has given washes and a month of a plan away, and keeps a month for herself. Nobody has used their part yet. */
export function createPrepaidPurchases(): SandboxPrepaidPurchase[] {
  const [sixForFive] = createWashBooks();
  const [aMonth] = createPlanPromotions();
  if (!sixForFive || !aMonth) return [];
  return [
    {
      id: 1,
      userId: 'user-family',
      detail: sixForFive.prepaidPromotionDetail,
      quantity: 1,
      amount: 7000,
      content: { washTypeId: 2 },
      recipients: [recipient(1, 'Gus Milligan', 4, 'WASHES4U'), recipient(2, 'Mary Ann Lee', 2, 'WASHES2U')],
      completed: inDays(-90),
    },
    {
      id: 2,
      userId: 'user-family',
      detail: aMonth,
      quantity: 1,
      amount: 2499,
      content: SAMPLE_PLAN,
      recipients: [recipient(3, 'Gus Milligan', 1, 'MONTH4U')],
      completed: inDays(-60),
    },
    {
      id: 3,
      userId: 'user-guest',
      detail: sixForFive.prepaidPromotionDetail,
      quantity: 2,
      amount: 14000,
      content: { washTypeId: 2 },
      recipients: [{ ...recipient(4, 'Book Card', 12, 'WB-1000-2000'), uses: { redeemed: 3, voided: 1, reserved: 2 } }],
      completed: inDays(-30),
    },
  ];
}

export function createPrepaidPlans(): SandboxPrepaidPlan[] {
  return [{ id: 1, userId: 'user-family', purchased: inDays(-60), plan: SAMPLE_PLAN }];
}

const SAMPLE_PLAN = { productId: 2, stripeIntervalId: EStripeIntervalId.Month, intervalCount: 1 };

function recipient(id: number, name: string, quantity: number, code: string): SandboxRecipient {
  const words = name.split(' ');
  const lastName = words.pop();
  const email = `${words[0]?.toLowerCase()}@dunbrisk.test`;
  return { id, firstName: words.join(' '), lastName, email, quantity, code, redeemed_on: null };
}

function detail(id: number, name: string, sub_title: string, more: Partial<PromotionDetail> = {}) {
  const picture = `sandbox://images/site/${id + 1}.svg`;
  return {
    id,
    name,
    sub_title,
    description: `<p><strong>${sub_title}.</strong> Keep them for yourself, or hand them to family and friends.</p>`,
    tile_image_url: picture,
    detail_image_url: picture,
    purchase_limit: null,
    ordinal: id,
    is_deleted: false,
    account_type_id: EAccountTypeId.Standard,
    brand_id: null,
    effective_from: '2024-01-01T00:00:00.000Z',
    effective_to: null,
    ...more,
  };
}

function washBook(
  id: number,
  prepaidPromotionDetail: PromotionDetail,
  price: Partial<WashPromotionRow>,
): SandboxWashBook {
  return {
    id,
    prepaid_promotion_detail_id: prepaidPromotionDetail.id,
    promotion_quantity: null,
    percent_off: null,
    amount: null,
    prepaidWashPromotionWashTypes: [],
    prepaidPromotionDetail,
    ...price,
  };
}

function planPromotion(
  id: number,
  promotionDetail: PromotionDetail,
  stripe_interval_id: EStripeIntervalId,
  fixed_price_purchase_amount_in_cents: number,
  productIds: number[],
): SandboxPlanPromotion {
  return {
    ...promotionDetail,
    prepaidPlanPromotion: {
      id,
      stripe_interval_id,
      interval_count: 1,
      fixed_price_purchase_amount_in_cents,
      prepaidPlanPromotionPlans: productIds.map(product_id => ({ id: 10 * id + product_id, product_id })),
    },
  };
}
