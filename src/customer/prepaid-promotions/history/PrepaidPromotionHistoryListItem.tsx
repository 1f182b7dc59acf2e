import {
  EPrepaidPromotionType,
  formatExpirationDateMMDDYYYY,
  formatNumber,
  getIsDateAfter,
  getIsDateBefore,
  toCurrency,
  toDisplayDate,
} from '@/common';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { EPrepaidPromotionScreen } from '@/customer/routes/PrepaidPromotionsParamList';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { ZudCardWithHeaderAndFooter } from '@/ui';
import type { PrepaidPurchaseHistoryItem } from './usePurchaseHistory';

export const PROMOTION_ICONS = {
  [EPrepaidPromotionType.Wash]: 'car-wash',
  [EPrepaidPromotionType.Plan]: 'credit-card-outline',
};

/** A purchase, which opens at a press. */
export function PrepaidPromotionHistoryListItem({ item }: { item: PrepaidPurchaseHistoryItem }) {
  const { promotionName, promotionType, quantity, totalPrice, confirmationCode, purchasedDate, expirationDate } = item;
  const navigation = useRootNavigation();

  return (
    <ZudCardWithHeaderAndFooter
      iconProps={{ icon: PROMOTION_ICONS[promotionType], size: 'sm' }}
      mainText={promotionName}
      subTexts={[
        `Quantity: ${formatNumber(quantity)}`,
        `Total: ${toCurrency(totalPrice)}`,
        `Confirmation Code: ${confirmationCode}`,
      ]}
      showArrow
      footerLeftTextConfig={{ text: `Purchased ${toDisplayDate(purchasedDate)}` }}
      footerRightTextConfig={
        expirationDate
          ? {
              text: getIsDateAfter(expirationDate, 0)
                ? `Expires ${formatExpirationDateMMDDYYYY(expirationDate)}`
                : 'Expired',
              color: getIsDateBefore(expirationDate, 30) ? 'error' : undefined,
            }
          : undefined
      }
      clickAction={() =>
        navigation.navigate(ERootScreens.PrepaidWashesRoot, {
          screen: EPrepaidPromotionScreen.HistoryDetails,
          params: { prepaidPurchaseDetailId: item.id },
        })
      }
    />
  );
}
