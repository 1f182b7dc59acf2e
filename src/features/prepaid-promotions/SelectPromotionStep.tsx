import { PrepaidPromotionCard } from '@/features/checkout/prepaid-promotions/PrepaidPromotionCard';
import { useGetDeviceType, useWizardContext, ZudFlatList, ZudSkeleton, ZudTabletSpacingContainer, ZudText } from '@/ui';
import type { PrepaidPromotion } from './PrepaidPromotion';

interface SelectPromotionStepProps<Promotion> {
  promotions?: Promotion[] | null;
  loadingPromotions: boolean;
  onSelect: (promotion: Promotion) => unknown;
  cardSize?: 'lg' | 'md' | 'sm';
  /** Goes on to the next step of the wizard. */
  autoCompleteStep?: boolean;
  /** What there is none of, where there is none. */
  promotionContext: 'prepaid-plans' | 'wash-books' | (string & {});
}

/** The first step of a sale at the lane. */
export function SelectPromotionStep<Promotion extends PrepaidPromotion>({
  promotions,
  loadingPromotions,
  onSelect,
  cardSize,
  autoCompleteStep = true,
  promotionContext,
}: SelectPromotionStepProps<Promotion>) {
  const { isTablet } = useGetDeviceType();
  const { goForwardAndComplete } = useWizardContext();

  const select = (promotion: Promotion) => {
    onSelect(promotion);
    if (autoCompleteStep) goForwardAndComplete();
  };

  return (
    <ZudTabletSpacingContainer flex={1} padding={4} gap={4}>
      {loadingPromotions ? (
        PLACEHOLDERS.map(key => <ZudSkeleton key={key} height={150} />)
      ) : promotions?.length ? (
        <ZudFlatList
          data={promotions}
          keyExtractor={({ prepaidPromotionDetail }) => String(prepaidPromotionDetail.id)}
          renderItem={({ item }) => (
            <PrepaidPromotionCard
              promotion={item}
              size={cardSize ?? (isTablet ? 'lg' : 'sm')}
              showArrow
              onPress={select}
            />
          )}
          contentContainerProps={{ gap: 4 }}
        />
      ) : (
        <ZudText.BodyMd color="info" align="center">
          {`There are no ${NAMES[promotionContext] ?? 'promotions'} available at this time.`}
        </ZudText.BodyMd>
      )}
    </ZudTabletSpacingContainer>
  );
}

const PLACEHOLDERS = [1, 2, 3, 4, 5];

const NAMES: Partial<Record<string, string>> = { 'prepaid-plans': 'prepaid plans', 'wash-books': 'wash books' };
