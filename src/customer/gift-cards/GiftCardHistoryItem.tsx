import { toCurrency } from '@/common';
import { GiftCardHistoryImageCard } from '@/features/gift-cards/card/GiftCardHistoryImageCard';
import type { GiftCardRecord } from '@/features/gift-cards/GiftCardRecord';
import { ZudCard, ZudContainer, ZudIcon, ZudText, ZudTouchableOverlay } from '@/ui';

type GiftCardHistoryItemProps = {
  giftCard: GiftCardRecord;
  /** What is left of a card that somebody else uses is their own affair. */
  isOwn: boolean;
  onPress: () => void;
  onCopy: () => unknown;
};

export function GiftCardHistoryItem({ giftCard, isOwn, onPress, onCopy }: GiftCardHistoryItemProps) {
  return (
    <ZudCard>
      <ZudTouchableOverlay accessibilityLabel={`View details of ${giftCard.code}`} onPress={onPress}>
        <GiftCardHistoryImageCard giftCardId={giftCard.id} />
        <ZudContainer flexDirection="row" alignItems="center" justifyContent="space-between" gap={2} padding={4}>
          <ZudContainer>
            {isOwn && (
              <>
                <ZudText.BodySm color="info">Remaining</ZudText.BodySm>
                <ZudText.BodyMd color="black">{toCurrency(giftCard.balance_in_cents ?? 0)}</ZudText.BodyMd>
              </>
            )}
          </ZudContainer>
          <ZudText.BodyMd fontWeight="bold" color="primaryDark">
            View Details
          </ZudText.BodyMd>
        </ZudContainer>
      </ZudTouchableOverlay>
      <ZudContainer
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        gap={2}
        padding={4}
        backgroundColor="grayLight"
      >
        <ZudText.BodyMd fontWeight="bold" color="black" style={{ flexShrink: 1 }}>
          {giftCard.code}
        </ZudText.BodyMd>
        <ZudTouchableOverlay
          accessibilityLabel={`Copy Code ${giftCard.code}`}
          flexDirection="row"
          alignItems="center"
          gap={2}
          onPress={onCopy}
        >
          <ZudText.BodyMd fontWeight="bold" color="primaryDark">
            Copy Code
          </ZudText.BodyMd>
          <ZudIcon icon="content-copy" size="xs" color="primaryDark" />
        </ZudTouchableOverlay>
      </ZudContainer>
    </ZudCard>
  );
}
