import { EAccountType } from '@/common';
import type { AccountUser, TenantInformation } from '@/core';
import type { AccountData } from '@/features/accounts/getAccountData';

export interface SharedAccount
  extends Pick<
    AccountData,
    | 'accountUsers'
    | 'isPrimaryAccountHolder'
    | 'numberOfActiveSubscriptions'
    | 'accountType'
    | 'isFleet'
    | 'isChargePerVehicle'
    | 'isChargePerVehicleSingle'
    | 'isChargePerWash'
    | 'isSubscriptionPausedOrPending'
  > {
  /** Who holds the account. */
  userPrimary?: AccountUser;
}

type TenantRules = Partial<
  Pick<
    TenantInformation,
    'use_dynamic_shared_account_limit' | 'linked_accounts_max' | 'allow_in_app_remove_user_from_account__c'
  >
>;

/** With how many people an account may be shared, and who may change that. All but its holder are linked users. */
export function getSharingRules(account: SharedAccount, business: TenantRules | null | undefined) {
  const isHolder = ({ external_id__c }: AccountUser) => external_id__c === account.userPrimary?.external_id__c;
  const usersNonPrimary = account.accountUsers.filter(user => !isHolder(user));

  const plans = account.numberOfActiveSubscriptions ?? 0;
  const followsPlans = !!business?.use_dynamic_shared_account_limit;
  const maxLinkedUsers = followsPlans ? plans : (business?.linked_accounts_max ?? null);
  // 0 stands for no limit.
  const maxUsersToAdd = maxLinkedUsers ? maxLinkedUsers + 1 - account.accountUsers.length : null;

  // Plans may end while the people stay.
  const isLimited = followsPlans && account.accountType === EAccountType.Standard;
  const numberToRemove = isLimited ? Math.max(0, usersNonPrimary.length - plans) : 0;

  return {
    /** The holder comes first. */
    accountUsers: [...account.accountUsers.filter(isHolder), ...usersNonPrimary],
    usersNonPrimary,
    /** Nothing where there is no limit. */
    maxLinkedUsers,
    /** Below 0 when there are too many already. Nothing where there is no limit. */
    maxUsersToAdd,
    canBeShared: canBeShared(account),
    canAddUser: canBeShared(account) && (maxUsersToAdd === null || maxUsersToAdd > 0),
    limitReached: numberToRemove > 0,
    numberToRemove,
    disableAddOrRemoveUser: account.isFleet || (!account.isChargePerVehicle && account.isSubscriptionPausedOrPending),
    getShouldHideRemoveUser: (user: AccountUser) =>
      !business?.allow_in_app_remove_user_from_account__c || !account.isPrimaryAccountHolder || isHolder(user),
    /** Whether nobody on the account has this address yet. */
    verifyAddUser: (email: string) =>
      !account.accountUsers.some(({ mobileUser }) => mobileUser.email__c && isSameEmail(mobileUser.email__c, email)),
  };
}

/** The platform adds people only where users or vehicles have plans of their own. */
export function canBeShared(account: Pick<SharedAccount, 'isChargePerVehicleSingle' | 'isChargePerWash'>) {
  return !account.isChargePerVehicleSingle && !account.isChargePerWash;
}

export const CANNOT_BE_SHARED = 'This account cannot be shared with others. Please contact us if you need to.';

const isSameEmail = (one: string, other: string) => one.trim().toLowerCase() === other.trim().toLowerCase();
