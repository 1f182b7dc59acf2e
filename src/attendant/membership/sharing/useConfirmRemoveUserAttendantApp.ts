import { useAccountDataUnsafeIfNoContextAttendantApp } from '@/attendant/acting-for/accountData';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useGetAccountsOverview } from '@/attendant/acting-for/useGetAccountsOverview';
import type { MobileUser } from '@/core';
import { useConfirmRemoveUserGlobal } from '@/features/account-sharing/users/useConfirmRemoveUserGlobal';
import { useAccountManagerUserEndpointsGlobal } from '@/features/memberships/useAccountManagerUserEndpointsGlobal';

/** Takes people off the customer's account. Customers who leave it themselves are served on another one of theirs. */
export function useConfirmRemoveUserAttendantApp(customer: MobileUser) {
  const { account } = useAccountDataUnsafeIfNoContextAttendantApp();
  const { removeUsers } = useAccountManagerUserEndpointsGlobal();
  const { refreshUserAccountContext, setImpersonateHeaders } = useUserContextAttendantApp();
  const { accounts, getAndSetUserAccounts } = useGetAccountsOverview();
  const { getServed } = useServed();

  const userId = customer.external_id__c;
  const selectAccount = (accountId?: string) => {
    if (getServed().customer?.userId === userId) setImpersonateHeaders({ userId, accountId });
  };

  return useConfirmRemoveUserGlobal({
    currentMobileUser: customer,
    accountsForUser: accounts,
    async removeUsers(userIds) {
      await removeUsers(account.external_id__c, userIds);
      // The account that customers have left isn't theirs to read.
      if (!userIds.includes(userId) && getServed().customer?.userId === userId) await refreshUserAccountContext();
    },
    onRemovedOnlyAccount: () => selectAccount(),
    async selectAccount() {
      // Where they can't be listed, the server chooses.
      const [first] = (await getAndSetUserAccounts().catch(() => null)) ?? [];
      selectAccount(first?.external_id__c);
    },
  });
}
