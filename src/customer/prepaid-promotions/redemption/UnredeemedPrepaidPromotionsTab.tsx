import { PrepaidPromotionsTabLayout } from '@/customer/prepaid-promotions/landing/PrepaidPromotionsTabLayout';
import { UnredeemedPrepaidPromotionsList } from './UnredeemedPrepaidPromotionsList';
import { useGetUnredeemedPromotiuons } from './useGetUnredeemedPromotiuons';

/** What the customer has bought or been given, and not used yet. */
export function UnredeemedPrepaidPromotionsTab() {
  const { unredeemedPromotions, loadingUnredeemedPromotions, retryUnredeemedPromotions } =
    useGetUnredeemedPromotiuons();
  return (
    <PrepaidPromotionsTabLayout style={{ gap: 0 }}>
      <UnredeemedPrepaidPromotionsList
        unredeemedPromotions={unredeemedPromotions}
        loading={loadingUnredeemedPromotions}
        retry={() => retryUnredeemedPromotions()}
      />
    </PrepaidPromotionsTabLayout>
  );
}
