import { PromotionsPlaceholder } from '@/customer/prepaid-promotions/landing/PromotionsPlaceholder';
import { useSelectWashWalletWashCustomerApp } from '@/customer/wash-wizard/useSelectWashWalletWashCustomerApp';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { ZudLoadingIndicator } from '@/ui';
import { UnredeemedPrepaidPromotionListItem } from './UnredeemedPrepaidPromotionListItem';
import { useActivatePlan } from './useActivatePlan';
import type { UnredeemedPromotion } from './useGetUnredeemedPromotiuons';

interface UnredeemedPrepaidPromotionsListProps {
  /** Missing where they can't be had. */
  unredeemedPromotions?: UnredeemedPromotion[];
  loading: boolean;
  retry: () => unknown;
}

export function UnredeemedPrepaidPromotionsList({
  unredeemedPromotions,
  loading,
  retry,
}: UnredeemedPrepaidPromotionsListProps) {
  const activatePlan = useActivatePlan();
  const { selectWashWalletWash } = useSelectWashWalletWashCustomerApp(false);

  if (loading) return <ZudLoadingIndicator size="lg" />;
  // Whoever has paid for some isn't told that there are none.
  if (!unredeemedPromotions) return <SomethingWentWrongScreen retry={retry} />;
  if (!unredeemedPromotions.length) return <UnredeemedEmptyListPlaceHolder />;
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
