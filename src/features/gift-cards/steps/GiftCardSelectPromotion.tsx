import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import type { GiftCardPromotion } from '@/features/gift-cards/GiftCardPromotion';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { ZudButtonWide, ZudFlatList, ZudFooter, ZudPage, ZudTabletSpacingContainer } from '@/ui';
import { GiftCardPromotionCard } from './GiftCardPromotionCard';

type GiftCardSelectPromotionProps = {
  /** Missing where they can't be had. */
  promotions?: GiftCardPromotion[];
  loading: boolean;
  retry?: () => unknown;
  selectPromotion: (promotion: GiftCardPromotion) => void;
  /** To choose an amount instead. */
  skipSelectPromotion: () => void;
};

/** The offers, where there are any. */
export function GiftCardSelectPromotion({
  promotions,
  loading,
  retry,
  selectPromotion,
  skipSelectPromotion,
}: GiftCardSelectPromotionProps) {
  const text = useConfigurableText();
  if (loading || promotions?.length === 0) return null;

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
      {promotions ? (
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
      ) : (
        // Whoever went on unasked would pay the full price.
        <SomethingWentWrongScreen
          customText="We could not load our gift card offers. Please try again, or choose an amount of your own."
          retry={retry}
        />
      )}
    </ZudPage>
  );
}
