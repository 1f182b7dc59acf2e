import { calculateHasJoined, getStripeBaseTierUnitAmountInCents, SubscriptionMetadata } from '@/common';
import { type StripeSubscription, useAppModeContext, useModal } from '@/core';
import type { ProductPrice } from '@/features/products/Product';

/**
 * Warns a member whose promo code fixes a price that isn't below that of the new plan: the code would be lost. Gives
 * false if they would rather stay.
 */
export function useFixedPricePromoRemovalWarning(existingSubscription: StripeSubscription | null | undefined) {
  const { confirm, close } = useModal();
  const { appMode } = useAppModeContext();

  return async (newPrice: ProductPrice | null | undefined): Promise<boolean> => {
    if (!losesFixedPrice(existingSubscription, newPrice)) return true;

    return new Promise(resolve => {
      confirm({
        headerText: 'Remove promo code?',
        message: MESSAGES[appMode],
        confirmText: 'Proceed & Downgrade',
        onCancel: () => resolve(false),
        // The warning closes before anybody goes on, or it would take away what they show next.
        autoCloseOnConfirm: false,
        onConfirm() {
          close();
          resolve(true);
        },
      });
    });
  };
}

const MESSAGES = {
  Customer:
    'Your current promo code cannot be applied to the selected plan and will be permanently removed if you proceed',
  Attendant:
    "The member's current promo code cannot be applied to the selected plan and will be permanently removed if they proceed",
};

function losesFixedPrice(
  subscription: StripeSubscription | null | undefined,
  newPrice: ProductPrice | null | undefined,
) {
  // A membership that has ended is joined anew, and its promo code is gone already.
  if (!subscription?.discounts?.length || !calculateHasJoined(subscription)) return false;
  const { fixedPrice } = SubscriptionMetadata.parse(subscription.metadata).coupon ?? {};
  const newAmount = getStripeBaseTierUnitAmountInCents(newPrice?.metadata);
  return !!fixedPrice && !!newAmount && fixedPrice >= newAmount;
}
