import { ZudText } from '@/ui';
import { usePaymentScreenContext } from './PaymentScreenContext';

/** Says why a promo code doesn't count here. */
export function PromoCodeNotice() {
  const { refusedPromoCode, appliedPromoCode, existingSubscription, isDowngrade, isSubscriptionUpgradeDeal } =
    usePaymentScreenContext();
  const isLater = !!existingSubscription && isDowngrade && !isSubscriptionUpgradeDeal;

  const notices = [
    refusedPromoCode &&
      !appliedPromoCode &&
      `The promo code ${refusedPromoCode.code} was not applied. ${refusedPromoCode.reason}`,
    isLater && 'This change lies ahead, so no promo code can be added to it.',
  ].filter(notice => !!notice);

  return (
    notices.length > 0 && (
      <ZudText.BodySm color="info" align="center">
        {notices.join('\n')}
      </ZudText.BodySm>
    )
  );
}
