import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useAccountChange } from '@/attendant/acting-for/useAccountChange';
import type { AccountContextRecord } from '@/core';

/** For changes of the account that is served. They fail while it isn't known. */
export function useServedAccountChange() {
  const { impersonatedUserZudContext } = useUserContextAttendantApp();
  const changeAccount = useAccountChange();

  return async (change: (accountId: string) => Promise<AccountContextRecord>) => {
    const accountId = impersonatedUserZudContext?.accountContext.account.external_id__c;
    if (!accountId) throw new Error('No account id available');
    await changeAccount(() => change(accountId));
  };
}
