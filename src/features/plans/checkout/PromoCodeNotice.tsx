import { ZudText } from '@/ui';
import { usePaymentScreenContext } from './PaymentScreenContext';

/** Says why a promo code doesn't count here. */
export function PromoCodeNotice() {
  const { refusedPromoCode, appliedPromoCode, existingSubscription, isDowngrade, isSubscriptionUpgradeDeal } =
    usePaymentScreenContext();
  const missed = appliedPromoCode ? undefined : refusedPromoCode;
  const isLater = !!existingSubscription && isDowngrade && !isSubscriptionUpgradeDeal;
  if (!missed && !isLater) return null;

  const reason = isLater ? 'This change lies ahead, so no promo code can be added to it.' : missed?.reason;
  return (
    <ZudText.BodySm color="info" align="center">
      {missed && `The promo code ${missed.code} was not applied. `}
      {reason ?? "It can't be used to change a plan."}
    </ZudText.BodySm>
  );
}
