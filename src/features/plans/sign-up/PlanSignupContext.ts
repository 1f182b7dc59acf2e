import type { Invoice, StripePromotionCode } from '@/common';
import { initializeContext } from '@/core';
import type { PromotionDetails } from '@/features/checkout/promo-validation/PromoCodeValidationResult';
import type { Product, ProductPrice } from '@/features/products/Product';
import type { useAcknowledgmentGlobal } from '@/features/terms/useAcknowledgmentGlobal';
import type { PrepaidPurchase } from './usePrepaidSubscriptionInvoice';

/** What somebody has chosen so far who joins a plan or changes theirs. */
export interface PlanSignup {
  /** The plans on offer. On the way down only what costs less than the present price. */
  products?: Product[];
  setProducts: (products: Product[] | undefined) => void;
  /** Set by a wizard that may have started before the plans were there. */
  setInitialized: (initialized: boolean) => void;

  /** The larger plan sold on top of the chosen one, else the chosen one itself. */
  selectedProduct: Product | null;
  selectedBaseProduct: Product | null;
  /** A choice of another plan drops the price, and with it the promo code. */
  setSelectedProduct: (product: Product | null) => void;
  /** Goes back to the base plan, whose price is then chosen anew. */
  cleaUpSellProduct: () => void;

  selectedPrice: ProductPrice | null;
  /** Another price drops the promo code. */
  setSelectedPrice: (price: ProductPrice | null) => void;
  /** The price that a member wants to get away from. */
  setDowngradeFromPrice: (price: ProductPrice | null) => void;

  promoCode: StripePromotionCode | null;
  setPromoCode: (promoCode: StripePromotionCode | null) => void;
  /** At the customer's wish: the code doesn't come back by itself. */
  removePromoCode: () => void;
  /** In capitals. */
  removedPromoCodes: string[];
  /** The promo code that went with another price, until it is known whether it holds for this one too. */
  formerPromoCode: string | null;
  promotionDetails?: PromotionDetails | null;
  setPromotionDetails: (details: PromotionDetails | null | undefined) => void;
  aaaMembershipNumber: string | null;
  setAaaMembershipNumber: (aaaMembershipNumber: string | null) => void;
  referralCode: string | null;
  setReferralCode: (referralCode: string | null) => void;
  /** The plan of the operator's earlier system that this one replaces. */
  posPlanId: string | number | null;
  setPosPlanId: (posPlanId: string | number | null) => void;

  /** The member knows that their promo code ends with this price. */
  acceptedCheckoutWarning: boolean;
  setAcceptedCheckoutWarning: (accepted: boolean) => void;

  /** Of a term that is paid at once. */
  prepaidSubscriptionInvoice?: Invoice;
  /** Takes the place of the held one, which the server has changed. */
  setPrepaidSubscriptionInvoice: (changed: Invoice) => void;
  /**
   * Has the invoice created, or gives the held one again while it is for the same, and not outdated. It is given up, if it
   * is unpaid, as soon as another one or another price takes its place and when the sign-up ends. Nobody else needs to see
   * to that.
   */
  requestPrepaidSubscriptionInvoice: (purchase: PrepaidPurchase, create: () => Promise<Invoice>) => Promise<Invoice>;
  prepaidSubscriptionPurchaserZipCode?: string;
  setPrepaidSubscriptionPurchaserZipCode: (zipCode: string | undefined) => void;

  /** The terms of the plans. */
  planAcknowledgmentData: ReturnType<typeof useAcknowledgmentGlobal>;
}

export const [PlanSignupContext, usePlanSignup, PlanSignupContextProvider] =
  initializeContext<PlanSignup>('Plan Sign Up');
