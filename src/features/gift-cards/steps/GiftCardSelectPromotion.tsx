import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import type { GiftCardPromotion } from '@/features/gift-cards/GiftCardPromotion';
import { ZudButtonWide, ZudFlatList, ZudFooter, ZudPage, ZudTabletSpacingContainer } from '@/ui';
import { GiftCardPromotionCard } from './GiftCardPromotionCard';

type GiftCardSelectPromotionProps = {
  promotions?: GiftCardPromotion[];
  loading: boolean;
  selectPromotion: (promotion: GiftCardPromotion) => void;
  /** To choose an amount instead. */
  skipSelectPromotion: () => void;
};

/** The offers, where there are any. */
export function GiftCardSelectPromotion({
  promotions,
  loading,
  selectPromotion,
  skipSelectPromotion,
}: GiftCardSelectPromotionProps) {
  const text = useConfigurableText();
  if (loading || !promotions?.length) return null;

  return (
    <ZudPage
      footer={{
        children: (
          <ZudFooter>
            <ZudButtonWide
              buttonType="filled"
              colorType="accent"
              label={text(EConfigurableText.GiftCardPromotionSendAltAmountButton, 'SEND ALTERNATE AMOUNT')}
              onPress={skipSelectPromotion}
            />
          </ZudFooter>
        ),
      }}
    >
      <ZudFlatList
        data={promotions}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <ZudTabletSpacingContainer>
            <GiftCardPromotionCard promotion={item} onPress={selectPromotion} />
          </ZudTabletSpacingContainer>
        )}
        contentContainerProps={{ padding: 4, gap: 4 }}
      />
    </ZudPage>
  );
}
