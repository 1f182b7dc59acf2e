import type { StripePromotionCode } from '@/common';

export interface PromoCodeValidationResult {
  promoCode?: StripePromotionCode | null;
  valid: boolean;
  /** Why the code was refused. */
  rejectionMessage?: string;
  /** The server's details of the promotion. Only for memberships. */
  promotionDetails?: PromotionDetails | null;
}

/** What a membership costs while a promotion lasts, and after it. */
export interface PromotionDetails {
  promotionalPriceInCents?: number | null;
  priceAfterPromotionInCents?: number | null;
  promotionEndDate?: string | null;
  /** HTML. */
  dealFinePrint?: string | null;
}
