import { PromotionsPlaceholder } from '@/customer/prepaid-promotions/landing/PromotionsPlaceholder';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { ZudLoadingIndicator } from '@/ui';
import { PrepaidPromotionHistoryListItem } from './PrepaidPromotionHistoryListItem';
import { usePurchaseHistory } from './usePurchaseHistory';

export function PrepaidPromotionHistoryList() {
  const { purchases, loading, retry } = usePurchaseHistory();
  if (loading) return <ZudLoadingIndicator size="lg" />;
  if (!purchases) return <SomethingWentWrongScreen retry={() => retry()} />;
  if (!purchases.length) return <PrepaidPromotionHistoryEmptyListPlaceHolder />;
  return purchases.map(item => <PrepaidPromotionHistoryListItem key={item.id} item={item} />);
}

export function PrepaidPromotionHistoryEmptyListPlaceHolder() {
  return (
    <PromotionsPlaceholder
      title="No Purchase History Found"
      message="You don't have any previously purchased promotions. Check out the promotions tab if you would like to purchase a promotion."
    />
  );
}
