import { EPrepaidPromotionType, formatExpirationDateMMDDYYYY, getIsDateBefore, toDisplayDate } from '@/common';
import { useSelectWashWalletWashCustomerApp } from '@/customer/wash-wallet/useSelectWashWalletWashCustomerApp';
import { ExpiringSoonHeader, ZudButton, ZudCardWithHeaderAndFooter } from '@/ui';
import { getPromotionDuration } from './getPromotionDuration';
import { useActivatePlan } from './useActivatePlan';
import type { UnredeemedPlan, UnredeemedPromotion, UnredeemedWash } from './useGetUnredeemedPromotiuons';

export function UnredeemedPrepaidPromotionListItem({ item }: { item: UnredeemedPromotion }) {
  return item.type === EPrepaidPromotionType.Plan ? <PlanItem item={item} /> : <WashItem item={item} />;
}

function PlanItem({ item }: { item: UnredeemedPlan }) {
  const activate = useActivatePlan();
  return (
    <ZudCardWithHeaderAndFooter
      {...getDates(item)}
      mainText={item.data.planName}
      subTexts={[`Duration: ${getPromotionDuration(item.data.durationInMonths)}`]}
      iconProps={{ icon: 'credit-card-outline', size: 'sm' }}
      renderActionButton={() => <ZudButton size="sm" label="Activate" onPress={() => activate(item)} />}
    />
  );
}

function WashItem({ item }: { item: UnredeemedWash }) {
  const { selectWashWalletWash } = useSelectWashWalletWashCustomerApp(false);
  const { washTypeName, washTypeId } = item.data;
  return (
    <ZudCardWithHeaderAndFooter
      {...getDates(item)}
      mainText={washTypeName}
      iconProps={{ icon: 'car-wash', size: 'sm' }}
      renderActionButton={() => (
        <ZudButton
          size="sm"
          label="Use Wash"
          onPress={() => selectWashWalletWash({ storedWashId: item.id, washTypeId })}
        />
      )}
    />
  );
}

function getDates({ purchaseDate, expirationDate }: UnredeemedPromotion) {
  const isExpiringSoon = getIsDateBefore(expirationDate);
  return {
    renderHeader: isExpiringSoon ? () => <ExpiringSoonHeader /> : undefined,
    footerLeftTextConfig: { text: `Purchased ${toDisplayDate(purchaseDate)}` },
    footerRightTextConfig: expirationDate
      ? {
          text: `Expires ${formatExpirationDateMMDDYYYY(expirationDate)}`,
          color: isExpiringSoon ? ('error' as const) : undefined,
        }
      : undefined,
  };
}
