import { PromotionsPlaceholder } from '@/customer/prepaid-promotions/landing/PromotionsPlaceholder';
import { useSelectWashWalletWashCustomerApp } from '@/customer/wash-wallet/useSelectWashWalletWashCustomerApp';
import { ZudLoadingIndicator } from '@/ui';
import { UnredeemedPrepaidPromotionListItem } from './UnredeemedPrepaidPromotionListItem';
import { useActivatePlan } from './useActivatePlan';
import type { UnredeemedPromotion } from './useGetUnredeemedPromotiuons';

interface UnredeemedPrepaidPromotionsListProps {
  unredeemedPromotions?: UnredeemedPromotion[];
  loading: boolean;
}

export function UnredeemedPrepaidPromotionsList({
  unredeemedPromotions,
  loading,
}: UnredeemedPrepaidPromotionsListProps) {
  const activatePlan = useActivatePlan();
  const { selectWashWalletWash } = useSelectWashWalletWashCustomerApp(false);

  if (loading) return <ZudLoadingIndicator size="lg" />;
  if (!unredeemedPromotions?.length) return <UnredeemedEmptyListPlaceHolder />;
  return unredeemedPromotions.map(item => (
    <UnredeemedPrepaidPromotionListItem
      key={`${item.type}-${item.id}`}
      item={item}
      activatePlan={activatePlan}
      redeemWash={({ id, data }) => selectWashWalletWash({ storedWashId: id, washTypeId: data.washTypeId })}
    />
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
