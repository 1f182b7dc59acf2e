import type { PropsWithChildren } from 'react';
import type { AccountContextRecord } from '@/core';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useUserContext } from '@/customer/user/UserContext';
import { getAccountModificationDefaultResponse } from '@/features/accounts/getAccountModificationDefaultResponse';
import { getAddItemResponse } from '@/features/memberships/getAddItemResponse';
import { useAccountManagerSubscriptionEndpoints } from '@/features/memberships/useAccountManagerSubscriptionEndpoints';
import { useAccountManagerUserEndpointsGlobal } from '@/features/memberships/useAccountManagerUserEndpointsGlobal';
import { AccountUserManagerContextProvider } from './AccountUserManagerContext';

/** Binds the operations to the account that is selected when they are called. */
export function AccountUserManagerProvider({ children }: PropsWithChildren) {
  const { accountContext, modifyAccount } = useAccountsContext();
  const users = useAccountManagerUserEndpointsGlobal();
  const subscriptions = useAccountManagerSubscriptionEndpoints();
  const { currentMobileUser } = useUserContext();
  const id = accountContext.account.external_id__c;

  const change = (operation: () => Promise<AccountContextRecord>) =>
    modifyAccount(operation, getAccountModificationDefaultResponse);
  const changeMembership = (operation: () => Promise<AccountContextRecord>) =>
    modifyAccount(operation, changed => getAddItemResponse(changed, ({ subscription }) => subscription));

  return (
    <AccountUserManagerContextProvider
      value={{
        addUsers: modification => changeMembership(() => users.addUsers(id, modification)),
        async removeUsers(userExternalIds) {
          const remove = () => users.removeUsers(id, userExternalIds);
          if (!userExternalIds.includes(currentMobileUser.external_id__c)) return change(remove);
          // Who has left the account has no place in it any more: it isn't shown to them as it is now.
          return { responseData: getAccountModificationDefaultResponse(await remove()) };
        },
        createUserSubscription: purchase => subscriptions.createUserSubscription(id, purchase),
        modifyUserSubscription: priceId => changeMembership(() => subscriptions.modifyUserSubscription(id, priceId)),
        extendSubscription: () => change(() => subscriptions.extendUserSubscription(id)),
        cancelSubscription: cancellation => change(() => subscriptions.cancelUserSubscription(id, cancellation)),
        reactivateSubscription: () => change(() => subscriptions.reactivateUserSubscription(id)),
        pauseSubscription: (numberOfCycles, comment) =>
          change(() => subscriptions.pauseUserSubscription(id, numberOfCycles, comment)),
        unpauseSubscription: () => change(() => subscriptions.unpauseUserSubscription(id)),
      }}
    >
      {children}
    </AccountUserManagerContextProvider>
  );
}
