import { ZudText } from '@/ui';
import { usePaymentScreenContext } from './PaymentScreenContext';

/** Says why the promo code that somebody comes with doesn't count here. */
export function PromoCodeNotice() {
  const { refusedPromoCode, appliedPromoCode, existingSubscription, isDowngrade, isSubscriptionUpgradeDeal } =
    usePaymentScreenContext();
  if (!refusedPromoCode || appliedPromoCode) return null;

  const isLater = !!existingSubscription && isDowngrade && !isSubscriptionUpgradeDeal;
  const reason = isLater ? 'This change lies ahead, so no promo code can be added to it.' : refusedPromoCode.reason;
  return (
    <ZudText.BodySm color="info" align="center">
      {`The promo code ${refusedPromoCode.code} was not applied. `}
      {reason ?? "It can't be used to change a plan."}
    </ZudText.BodySm>
  );
}
