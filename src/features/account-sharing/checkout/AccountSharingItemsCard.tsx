import { EConfigurableText, toDollars } from '@/common';
import { type AccountUser, useConfigurableText, useZudTheme } from '@/core';
import { CheckoutItems } from '@/features/checkout/items/CheckoutItems';
import type { ProductPrice } from '@/features/products/Product';
import { Icon } from '@/ui';
import { useCalculateAdditionalUsersCostGlobal } from './userCosts';

interface AccountSharingItemsCardProps {
  price: ProductPrice;
  numberOfUsersToAdd: number;
  isChargePerUser: boolean;
  accountUsers: AccountUser[];
}

/** How many people are added, and what they cost from now on. */
export function AccountSharingItemsCard({
  price,
  numberOfUsersToAdd,
  isChargePerUser,
  accountUsers,
}: AccountSharingItemsCardProps) {
  const { colors } = useZudTheme();
  const text = useConfigurableText();
  const cost = useCalculateAdditionalUsersCostGlobal({
    price,
    numberOfUsers: numberOfUsersToAdd,
    accountUsers,
    isChargePerUser,
  });
  const name = text(EConfigurableText.UserSettingsLinkedAccountsName, 'Linked account');

  return (
    <CheckoutItems
      items={[
        {
          name: `${numberOfUsersToAdd} ${name}${numberOfUsersToAdd > 1 ? 's' : ''}`,
          price: toDollars(cost),
          image: <Icon name="account-group-outline" size={40} iconColor={colors.accent} />,
        },
      ]}
    />
  );
}
