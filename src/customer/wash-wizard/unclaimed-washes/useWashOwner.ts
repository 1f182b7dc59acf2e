import { use } from 'react';
import { ApiContext } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';

/** For whom a wash is bought now: the user with the account that they have selected. */
export function useWashOwner() {
  const { userKey } = use(ApiContext);
  const { account } = useAccountData();
  return userKey && [userKey, account.external_id__c].join();
}
