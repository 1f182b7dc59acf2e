import type { PropsWithChildren } from 'react';
import type { AccountContextRecord } from '@/core';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { getAccountModificationDefaultResponse } from '@/features/accounts/getAccountModificationDefaultResponse';
import { AccountUserManagerContext } from '@/features/memberships/AccountUserManagerContext';
import { getAddItemResponse } from '@/features/memberships/getAddItemResponse';
import { useAccountManagerSubscriptionEndpoints } from '@/features/memberships/useAccountManagerSubscriptionEndpoints';
import { useAccountManagerUserEndpointsGlobal } from '@/features/memberships/useAccountManagerUserEndpointsGlobal';

/** Binds the operations to the account that is selected when they are called. */
export function AccountUserManagerProvider({ children }: PropsWithChildren) {
  const { accountContext, modifyAccount } = useAccountsContext();
  const users = useAccountManagerUserEndpointsGlobal();
  const subscriptions = useAccountManagerSubscriptionEndpoints();
  const id = accountContext.account.external_id__c;

  const change = (operation: () => Promise<AccountContextRecord>) =>
    modifyAccount(operation, getAccountModificationDefaultResponse);
  const changeMembership = (operation: () => Promise<AccountContextRecord>) =>
    modifyAccount(operation, changed => getAddItemResponse(changed, ({ subscription }) => subscription));

  return (
    <AccountUserManagerContext
      value={{
        addUsers: modification => changeMembership(() => users.addUsers(id, modification)),
        removeUsers: userExternalIds => change(() => users.removeUsers(id, userExternalIds)),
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
    </AccountUserManagerContext>
  );
}
