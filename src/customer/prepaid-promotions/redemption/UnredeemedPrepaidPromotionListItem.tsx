import { formatExpirationDateMMDDYYYY, getIsDateBefore, toDisplayDate } from '@/common';
import { ExpiringSoonHeader, ZudButton, ZudCardWithHeaderAndFooter } from '@/ui';
import { getPromotionDuration } from './getPromotionDuration';
import {
  isUnredeemedPlan,
  type UnredeemedPlan,
  type UnredeemedPromotion,
  type UnredeemedWash,
} from './useGetUnredeemedPromotiuons';

interface UnredeemedPrepaidPromotionListItemProps {
  item: UnredeemedPromotion;
  activatePlan: (plan: UnredeemedPlan) => unknown;
  redeemWash: (wash: UnredeemedWash) => unknown;
}

export function UnredeemedPrepaidPromotionListItem({
  item,
  activatePlan,
  redeemWash,
}: UnredeemedPrepaidPromotionListItemProps) {
  const { purchaseDate, expirationDate } = item;
  const isExpiringSoon = getIsDateBefore(expirationDate);
  const dates = {
    renderHeader: isExpiringSoon ? () => <ExpiringSoonHeader /> : undefined,
    footerLeftTextConfig: { text: `Purchased ${toDisplayDate(purchaseDate)}` },
    footerRightTextConfig: expirationDate
      ? {
          text: `Expires ${formatExpirationDateMMDDYYYY(expirationDate)}`,
          color: isExpiringSoon ? ('error' as const) : undefined,
        }
      : undefined,
  };

  return isUnredeemedPlan(item) ? (
    <ZudCardWithHeaderAndFooter
      {...dates}
      mainText={item.data.planName}
      subTexts={[`Duration: ${getPromotionDuration(item.data.durationInMonths)}`]}
      iconProps={{ icon: 'credit-card-outline', size: 'sm' }}
      renderActionButton={() => <ZudButton size="sm" label="Activate" onPress={() => activatePlan(item)} />}
    />
  ) : (
    <ZudCardWithHeaderAndFooter
      {...dates}
      mainText={item.data.washTypeName}
      iconProps={{ icon: 'car-wash', size: 'sm' }}
      renderActionButton={() => <ZudButton size="sm" label="Use Wash" onPress={() => redeemWash(item)} />}
    />
  );
}
