import { useUserImpersonation } from '@/core';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useAccountUserManager } from '@/customer/memberships/AccountUserManagerContext';
import { useUserContext } from '@/customer/user/UserContext';
import { useConfirmRemoveUserGlobal } from '@/features/account-sharing/users/useConfirmRemoveUserGlobal';

type Outcome = Pick<Parameters<typeof useConfirmRemoveUserGlobal>[0], 'onRemoved' | 'onFailed'>;

export function useConfirmRemoveUserCustomerApp(outcome?: Outcome) {
  const { removeUsers } = useAccountUserManager();
  const { currentMobileUser, switchToDefaultZudContext } = useUserContext();
  const { userKey } = useUserImpersonation();
  const { accounts, getAndSetUserAccounts } = useAccountsContext();

  return useConfirmRemoveUserGlobal({
    removeUsers,
    currentMobileUser,
    accountsForUser: accounts,
    onRemovedOnlyAccount: () => switchToDefaultZudContext(userKey),
    // An account that the new list lacks is left for the first one in it.
    selectAccount: getAndSetUserAccounts,
    ...outcome,
  });
}
