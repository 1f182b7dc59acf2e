import { calculateTieredAmount } from '@/common';
import type { AccountUser } from '@/core';
import type { ProductPrice } from '@/features/products/Product';

interface Members {
  price: ProductPrice;
  numberOfUsers: number;
  /** Otherwise the number of users makes no difference. */
  isChargePerUser: boolean;
}

/** What the account pays each time with so many users, its holder among them. In cents. */
export function useCalculateSharedAccountSubscriptionCostGlobal({ price, numberOfUsers, isChargePerUser }: Members) {
  return calculateTieredAmount(price, isChargePerUser ? numberOfUsers : 1);
}

/** What so many more users add to that. */
export function useCalculateAdditionalUsersCostGlobal({
  accountUsers,
  numberOfUsers,
  ...members
}: Members & { accountUsers: AccountUser[] }) {
  const before = useCalculateSharedAccountSubscriptionCostGlobal({ ...members, numberOfUsers: accountUsers.length });
  const after = useCalculateSharedAccountSubscriptionCostGlobal({
    ...members,
    numberOfUsers: accountUsers.length + numberOfUsers,
  });
  return after - before;
}
