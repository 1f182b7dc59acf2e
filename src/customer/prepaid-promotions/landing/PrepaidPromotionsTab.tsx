import { EPrepaidPromotionType } from '@/common';
import type { PrepaidPromotion } from '@/features/prepaid-promotions/PrepaidPromotion';
import type { PrepaidPromotionContextValue } from '@/features/prepaid-promotions/PrepaidPromotionContext';
import { ZudButtonWide, ZudContainer, ZudSelectableButton } from '@/ui';
import { PrepaidPromotionsList } from './PrepaidPromotionsList';
import { PrepaidPromotionsTabLayout } from './PrepaidPromotionsTabLayout';

interface PrepaidPromotionsTabProps
  extends Pick<
    PrepaidPromotionContextValue,
    'promotions' | 'promotionType' | 'togglePromotionType' | 'loading' | 'retry'
  > {
  openLoadFromCode: () => void;
  viewPromotionDetail: (promotion: PrepaidPromotion) => void;
}

/** What is on sale, all of it or of one kind. */
export function PrepaidPromotionsTab({
  promotionType,
  togglePromotionType,
  openLoadFromCode,
  ...list
}: PrepaidPromotionsTabProps) {
  return (
    <PrepaidPromotionsTabLayout>
      <ZudContainer flexDirection="row" gap={4}>
        <ZudSelectableButton
          label="Plans"
          isSelected={promotionType === EPrepaidPromotionType.Plan}
          onPress={() => togglePromotionType(EPrepaidPromotionType.Plan)}
        />
        <ZudSelectableButton
          label="Washes"
          isSelected={promotionType === EPrepaidPromotionType.Wash}
          onPress={() => togglePromotionType(EPrepaidPromotionType.Wash)}
        />
      </ZudContainer>
      <ZudButtonWide
        buttonType="outlined"
        colorType="primary"
        size="md"
        label="Load From Code"
        onPress={openLoadFromCode}
      />
      <PrepaidPromotionsList {...list} />
    </PrepaidPromotionsTabLayout>
  );
}
