import { calculateTieredAmount, EAccountApproach, EConfigurableText, toDollars } from '@/common';
import { useConfigurableText, useZudTheme } from '@/core';
import { CheckoutItems } from '@/features/checkout/items/CheckoutItems';
import { EkCarWashSvg } from '@/features/checkout/items/EkCarWashSvg';
import { Icon } from '@/ui';
import { usePaymentScreenContext } from './PaymentScreenContext';

interface SelectedProductCardProps {
  productName: string;
  /** What it costs, and how often. */
  productPriceLabel: string;
}

/** The plan that is being bought. Where an account is charged by its users, also what they add to it. */
export function SelectedProductCard({ productName, productPriceLabel }: SelectedProductCardProps) {
  const { isDowngrade, currentPeriodEnd, isMigrating } = usePaymentScreenContext();
  const { colors } = useZudTheme();
  const linkedUsers = useLinkedUsers();
  const isLater = isDowngrade && currentPeriodEnd && !isMigrating;

  const plan = {
    name: productName,
    price: productPriceLabel,
    image: <EkCarWashSvg fill={colors.accent} />,
    infoText: isLater ? `(effective on ${currentPeriodEnd})` : undefined,
  };
  return <CheckoutItems items={linkedUsers ? [plan, linkedUsers] : [plan]} />;
}

function useLinkedUsers() {
  const { selectedPrice, accountContext, isMigrating } = usePaymentScreenContext();
  const { colors } = useZudTheme();
  const text = useConfigurableText();

  const { account, accountUsers } = accountContext;
  const count = accountUsers.length - 1;
  if (account.account_approach__c !== EAccountApproach.ChargePerUser || count <= 0 || isMigrating) return undefined;

  const name = text(EConfigurableText.UserSettingsLinkedAccountsName, 'Linked account');
  const amount = calculateTieredAmount(selectedPrice, count + 1) - calculateTieredAmount(selectedPrice, 1);
  return {
    name: `${count} ${name}${count > 1 ? 's' : ''}`,
    price: toDollars(amount),
    image: <Icon name="account-group-outline" size={35} iconColor={colors.accent} />,
  };
}
