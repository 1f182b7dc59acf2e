import { PromotionsPlaceholder } from '@/customer/prepaid-promotions/landing/PromotionsPlaceholder';
import { ZudLoadingIndicator } from '@/ui';
import { UnredeemedPrepaidPromotionListItem } from './UnredeemedPrepaidPromotionListItem';
import type { UnredeemedPromotion } from './useGetUnredeemedPromotiuons';

interface UnredeemedPrepaidPromotionsListProps {
  unredeemedPromotions?: UnredeemedPromotion[];
  loading: boolean;
}

export function UnredeemedPrepaidPromotionsList({
  unredeemedPromotions,
  loading,
}: UnredeemedPrepaidPromotionsListProps) {
  if (loading) return <ZudLoadingIndicator size="lg" />;
  if (!unredeemedPromotions?.length) return <UnredeemedEmptyListPlaceHolder />;
  return unredeemedPromotions.map(item => (
    <UnredeemedPrepaidPromotionListItem key={`${item.type}-${item.id}`} item={item} />
  ));
}

export function UnredeemedEmptyListPlaceHolder() {
  return (
    <PromotionsPlaceholder
      title="No Promotions Available"
      message="You don't have any promotions to redeem at the moment. Check out the promotions tab if you would like to purchase a promotion."
    />
  );
}
