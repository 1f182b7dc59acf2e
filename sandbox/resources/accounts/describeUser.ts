import {
  isChargedByUser,
  type SandboxAccount,
  type SandboxSubscription,
  type SandboxUser,
  type SandboxVehicle,
} from '@sandbox/data/accounts';
import type { SandboxData } from '@sandbox/data/createData';
import type { AccountContextRecord } from '@/core/identity/AccountContextRecord';
import type { AccountVehicle } from '@/core/identity/AccountVehicle';
import type { MobileUser } from '@/core/identity/MobileUser';
import type { ZudUserContextRecord } from '@/core/identity/ZudUserContextRecord';

/** The platform's context of a user on one of their accounts. */
export function describeUser(data: SandboxData, user: SandboxUser, account: SandboxAccount): ZudUserContextRecord {
  const pin = data.people.find(({ userId }) => userId === user.external_id__c)?.pin;
  return {
    mobileUser: { ...toMobileUser(user), pin },
    accountContext: describeAccount(data, account),
    blocked: user.blocked,
  };
}

/** An account as every change of it answers it. */
export function describeAccount({ users }: SandboxData, account: SandboxAccount): AccountContextRecord {
  const { holderId, members, vehicles, subscription, price_id, tempPriceId, fleetConfiguration, ...record } = account;
  const accountUsers = members.flatMap(({ userId, priceId }) =>
    users
      .filter(({ external_id__c }) => external_id__c === userId)
      .map(user => ({
        external_id__c: userId,
        mobileUser: toMobileUser(user),
        mobileUserAccount: { price_id: userId === holderId ? price_id : priceId },
        tempPriceId: userId === holderId ? tempPriceId : null,
      })),
  );

  const userPrimary = accountUsers.find(({ external_id__c }) => external_id__c === holderId);
  if (!userPrimary) throw new Error(`Account ${record.external_id__c} has no holder.`);

  return {
    account: record,
    accountVehicles: vehicles.map(vehicle => describeVehicle(account, vehicle)),
    accountUsers,
    userPrimary,
    subscription: subscription && isChargedByUser(account) ? countUsers(subscription, members.length) : subscription,
    fleetConfiguration,
  };
}

/** One membership pays for all who share the account. */
const countUsers = ({ items, ...subscription }: SandboxSubscription, users: number) => ({
  ...subscription,
  items: { data: items.data.map(item => ({ ...item, quantity: item.quantity * users })) },
});

export function describeVehicle(account: SandboxAccount, vehicle: SandboxVehicle): AccountVehicle {
  const { vehicleId, subscription, tempPriceId, ...row } = vehicle;
  const isCanceled = Boolean(subscription?.cancel_at);

  return {
    vehicleId,
    vehicle: {
      id: vehicleId,
      account_id: account.external_id__c,
      subscription_id: subscription?.id ?? null,
      active_subscription_id: subscription?.id ?? null,
      cancel_date: isCanceled ? toDateText(subscription?.cancel_at) : null,
      ...row,
    },
    subscription,
    tempPriceId,
  };
}

/** Seconds since the epoch as ISO text. */
export function toDateText(seconds: number | null | undefined) {
  return seconds ? new Date(seconds * 1000).toISOString() : null;
}

function toMobileUser({
  signInId: _,
  migrationId: __,
  blocked: ___,
  earlierPassword: ____,
  ...mobileUser
}: SandboxUser): MobileUser {
  return mobileUser;
}
