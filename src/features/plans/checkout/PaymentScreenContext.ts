import type { Invoice } from '@/common';
import { type AccountContextRecord, initializeContext, type MobileUser, type StripeSubscription } from '@/core';
import type { AttendantPromoCode } from '@/features/checkout/promo-codes/AttendantPromoCode';
import type { PromoCodeValidationResult } from '@/features/checkout/promo-validation/PromoCodeValidationResult';
import type { PlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import type { Product, ProductPrice } from '@/features/products/Product';
import type { getOfferedDiscounts } from './getOfferedDiscounts';

/** What the cards of a membership's checkout know: the price as the server works it out, and what it is the price of. */
export interface PaymentScreenContextValue {
  selectedProduct: Product;
  selectedPrice: ProductPrice;

  /** While the price isn't sure yet. */
  loading: boolean;
  /** What the server would bill. */
  invoice?: Invoice | null;
  invoiceError: unknown;
  retryInvoice: () => unknown;

  /** Checks the codes that the customer comes with, once the price is known. */
  handleInitialValidation: (codes: InitialCodes) => Promise<void>;
  validatePromoCode: (code: string) => Promise<PromoCodeValidationResult | null>;
  validatingPromoCode: boolean;
  /** A promo code that the customer came with. Without a reason it is refused because nobody may use one here. */
  refusedPromoCode?: { code: string; reason?: string };
  /** What can still be taken off the price. */
  offeredDiscounts: ReturnType<typeof getOfferedDiscounts>;
  /** The promo codes that staff can offer. */
  getSubscriptionPromoCodes: () => Promise<AttendantPromoCode[] | null>;
  setPromoCode: PlanSignup['setPromoCode'];
  appliedPromoCode: PlanSignup['promoCode'];

  /** The membership comes from the operator's earlier system. */
  isMigrating: boolean;
  isDowngrade: boolean;
  isUpgrade: boolean;
  /** The membership is raised for free. */
  isSubscriptionUpgradeDeal: boolean;
  /** As the device writes dates. */
  currentPeriodEnd: string | null;
  /** When a membership that comes from the earlier system is first billed, in milliseconds since the epoch. */
  billingCycleAnchor?: number | null;
  currentUser: MobileUser;
  /** What the member pays now. */
  currentPrice?: ProductPrice;
  accountContext: AccountContextRecord;
  /** The membership that is changed. Nothing where a new one begins. */
  existingSubscription?: StripeSubscription;
}

export interface InitialCodes {
  initialPromoCode?: string | null;
  initialReferralCode?: string | null;
}

export const [PaymentScreenContext, usePaymentScreenContext, PaymentScreenContextProvider] =
  initializeContext<PaymentScreenContextValue>('Payment Screen');
