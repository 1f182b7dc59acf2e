import { ELoyaltyRedemptionType, ELoyaltyTransactionCategory, ETransactionTypeKey, formatCurrency } from '@/common';
import type { LoyaltyHistoryItem } from './buildLoyaltyHistory';

/** The icon and the name of a row, or what the app has no words for. */
export function describeLoyaltyItem(item: LoyaltyHistoryItem): { iconName: string; label: string } | { fault: string } {
  if (item.isExpired) return { iconName: 'calendar', label: 'Points expired' };

  const category: CategoryLook | undefined = CATEGORIES[item.category];
  if (!category) return { fault: `Loyalty transaction category '${item.category}' not handled` };
  const label = category.getLabel(item);
  if (!label) return { fault: `Loyalty redemption type '${item.redemptionType}' not handled` };
  return { iconName: category.iconName, label };
}

interface CategoryLook {
  iconName: string;
  getLabel: (item: LoyaltyHistoryItem) => string | undefined;
}

const CATEGORIES = {
  [ELoyaltyTransactionCategory.Earned]: { iconName: 'car-wash', getLabel: getAccrualLabel },
  [ELoyaltyTransactionCategory.Won]: { iconName: 'seal', getLabel: () => 'Spin to win' },
  [ELoyaltyTransactionCategory.ManuallyIncreased]: { iconName: 'currency-usd', getLabel: () => 'Adjustment' },
  [ELoyaltyTransactionCategory.Voided]: { iconName: 'currency-usd', getLabel: () => 'Adjustment' },
  [ELoyaltyTransactionCategory.Redeemed]: { iconName: 'gift', getLabel: getRedeemedLabel },
} satisfies Record<ELoyaltyTransactionCategory, CategoryLook>;

function getAccrualLabel({ isTypePending, type }: LoyaltyHistoryItem) {
  if (isTypePending) return 'Pending';
  return (type && PURCHASES[type]) || 'Plan payment';
}

const PURCHASES: Partial<Record<ETransactionTypeKey, string>> = {
  [ETransactionTypeKey.GiftCard]: 'Gift card',
  [ETransactionTypeKey.PrepaidPlan]: 'Prepaid promotion',
  [ETransactionTypeKey.PrepaidWash]: 'Prepaid promotion',
  [ETransactionTypeKey.OnSiteWash]: 'Wash purchase',
  [ETransactionTypeKey.RemoteWash]: 'Wash purchase',
  [ETransactionTypeKey.SelfServiceWash]: 'Wash purchase',
};

function getRedeemedLabel({ redemptionType, credit }: LoyaltyHistoryItem) {
  return redemptionType && REDEMPTIONS[redemptionType]?.(credit);
}

const REDEMPTIONS: Record<ELoyaltyRedemptionType, (cents: number) => string> = {
  [ELoyaltyRedemptionType.Credit]: cents => `${formatCurrency(cents / 100, { trimCents: true })} credit redeemed`,
  [ELoyaltyRedemptionType.CarWash]: () => 'Car wash redeemed',
};
