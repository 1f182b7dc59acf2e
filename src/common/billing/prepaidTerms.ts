import type { Price } from './Price';
import { STRIPE_METADATA_IS_MIGRATED_PREPAID_PLAN, type StripeMetadata } from './StripeMetadata';

type MaybePrice = Pick<Price, 'prepaid_price_in_cents'> | null | undefined;

/** Whether a membership that is set to end must end: its term was paid at once, here or in the earlier system. */
export function isPrepaidTermReactivateRestricted(
  price: MaybePrice,
  subscriptionMetadata: StripeMetadata | null | undefined,
): boolean {
  return isPrepaidTerm(price) || subscriptionMetadata?.[STRIPE_METADATA_IS_MIGRATED_PREPAID_PLAN] === 'true';
}

/** Whether the membership must stay on its plan. */
export function isPrepaidTermPlanChangeRestricted(price: MaybePrice): boolean {
  return isPrepaidTerm(price);
}

function isPrepaidTerm(price: MaybePrice) {
  return price?.prepaid_price_in_cents != null;
}
