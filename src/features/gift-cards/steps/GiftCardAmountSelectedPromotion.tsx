import { toCurrency } from '@/common';
import type { GiftCardPromotion } from '@/features/gift-cards/GiftCardPromotion';
import { ZudCard, ZudContainer, ZudIcon, ZudText } from '@/ui';

/** Stands in place of the amounts when a promotion was chosen. */
export function GiftCardAmountSelectedPromotion({ promotion }: { promotion: GiftCardPromotion }) {
  return (
    <ZudContainer gap={4}>
      <ZudText.BodyLg fontWeight="bold" color="black" role="heading">
        Gift Amount
      </ZudText.BodyLg>
      <ZudCard padding={4}>
        <ZudContainer flexDirection="row" alignItems="center" gap={4}>
          <ZudContainer backgroundColor="primary" borderRadius="xl" padding={3}>
            <ZudIcon icon="wallet-giftcard" size="sm" color="white" />
          </ZudContainer>
          <ZudContainer flex={1}>
            <ZudText.BodyMd fontWeight="bold" color="black">
              {promotion.marketing_label}
            </ZudText.BodyMd>
            <ZudText.BodyMd color="primaryDark">{toCurrency(promotion.value_cents)}</ZudText.BodyMd>
          </ZudContainer>
        </ZudContainer>
      </ZudCard>
    </ZudContainer>
  );
}
