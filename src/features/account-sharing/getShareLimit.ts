import type { TenantInformation } from '@/core';
import type { AccountData } from '@/features/accounts/getAccountData';

type Account = Pick<AccountData, 'isStandard' | 'accountUsers' | 'userPrimary' | 'numberOfActiveSubscriptions'>;

/** Some tenants let as many people share an account as it has plans. Plans may end while the people stay. */
export function getShareLimit(
  { isStandard, accountUsers, userPrimary, numberOfActiveSubscriptions }: Account,
  business?: Pick<TenantInformation, 'use_dynamic_shared_account_limit'> | null,
) {
  if (!isStandard || !business?.use_dynamic_shared_account_limit) return { limitReached: false, numberToRemove: 0 };

  const linkedUsers = accountUsers.filter(({ external_id__c }) => external_id__c !== userPrimary.external_id__c);
  const numberToRemove = linkedUsers.length - (numberOfActiveSubscriptions ?? 0);
  return { limitReached: linkedUsers.length > 0 && numberToRemove > 0, numberToRemove };
}
