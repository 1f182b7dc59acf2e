import type { EAccountApproach, StripePromotionCode } from '@/common';
import type { StripeSubscription } from '@/core';
import type { EResponseStatus } from '@/features/accounts/EResponseStatus';
import type { PlanSignupPayments } from './PlanSignupPayments';

/** Joins a plan, or moves a membership to another. It shows all that happens on the way, and never buys twice. */
export type ProcessPayment = (
  purchase: PlanPurchase,
  options?: ProcessPaymentOptions,
) => Promise<PlanPaymentResult | undefined>;

export interface PlanPurchase {
  priceId: number;
  /** For whoever joins: a change takes none. */
  promoCode?: StripePromotionCode | null;
  aaaMembershipNumber?: string | null;
  referralCode?: string | null;
  /** The plan of the operator's earlier system that this one replaces. */
  posPlanId?: string | number | null;
  /** The prepaid plan that begins with this. */
  prepaidPlanId?: number | null;
  /** The saved card to charge. */
  paymentMethodId?: string | null;
}

export interface ProcessPaymentOptions {
  /** Says at the end that it is done. */
  showSuccessModal?: boolean;
  /** Whoever has no card saves one first. */
  collectCardFirst?: boolean;
  /** The member knows already that their promo code ends. */
  skipPromoWarning?: boolean;
}

/** Nothing where the payment was refused or given up before the end. "Paid" means that there is a membership. */
export interface PlanPaymentResult {
  status: EResponseStatus;
  subscription?: StripeSubscription;
}

/** What `useProcessPlanSignupPaymentGlobal` needs to know of whoever signs up. */
export interface PlanPaymentSetup extends PlanSignupPayments {
  accountApproach: EAccountApproach;
  /** The membership to change. One that has ended is joined anew. */
  existingSubscription?: StripeSubscription | null;
  /** A fleet's own plan stays as it was arranged. */
  hasFleetPlan: boolean | null;
  /** The price of the present plan, and the one that follows at the next billing. */
  memberPriceId: number | null | undefined;
  memberDatabasePriceId: number | null | undefined;
  /** Where each vehicle has a membership of its own. */
  vehicleId?: number | null;
  /** Of the staff at the lane. */
  tunnelSessionId?: number | string | null;
  /** Loads the account again. */
  refresh: () => Promise<unknown>;
  /** Goes on after a membership was made or changed. */
  handleActionComplete?: () => unknown;
  handleActionCancel?: () => unknown;
}
