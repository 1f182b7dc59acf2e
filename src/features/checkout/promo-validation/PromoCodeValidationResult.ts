import type { StripePromotionCode } from '@/common';

export interface PromoCodeValidationResult {
  promoCode?: StripePromotionCode | null;
  valid: boolean;
  /** Why the code was refused. */
  rejectionMessage?: string;
  /** The server's details of the promotion. Only for memberships. */
  promotionDetails?: unknown;
}
