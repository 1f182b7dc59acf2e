import { EErrorId } from '@/common';
import { type AccountContextRecord, ApiUtility, sendOnce, USE_DEFAULT_ACCOUNT_HEADER } from '@/core';
import { buyOnce } from './buyOnce';
import { useAccountChangeApi } from './useAccountChangeApi';

export interface AddUsersModification {
  users: { name: string; email: string; priceId?: number }[];
  /** Where users are charged: that of the invoice which the customer has seen. */
  prorationDate?: number;
}

/** Adds people to an account and removes them. */
export function useAccountManagerUserEndpointsGlobal() {
  const { change, tryChange, getAccount } = useAccountChangeApi();

  /** Who has left the account may not read it any more, and gets one of their own. */
  const getAccountOrOwn = (accountId: string) =>
    getAccount(accountId, { handleError: ApiUtility.createHandleError() }).catch(error => {
      const hasLeft = ApiUtility.isError(error) && error.known?.id === EErrorId.AccountUserNotOnAccount;
      return hasLeft ? getAccount(USE_DEFAULT_ACCOUNT_HEADER) : Promise.reject(error);
    });

  return {
    /** Another user may cost something, so nobody is added twice. */
    addUsers: (accountId: string, modification: AddUsersModification) =>
      buyOnce(`${accountId}/users`, {
        send: () => tryChange('add-users', accountId, modification),
        async find() {
          const account = await getAccount(accountId);
          return modification.users.every(({ email }) => hasUser(account, email)) && account;
        },
        refusalOfSecond: EErrorId.AccountUserAlreadyOnAccount,
      }),
    removeUsers: (accountId: string, userExternalIds: string[]) =>
      sendOnce(['remove-users', accountId, ...userExternalIds].join('/'), {
        send: () => change('remove-users', accountId, { userExternalIds }),
        async find() {
          const found = await getAccountOrOwn(accountId);
          const isThere = found.accountUsers.some(({ external_id__c }) => userExternalIds.includes(external_id__c));
          return (!isThere || found.account.external_id__c !== accountId) && found;
        },
      }),
  };
}

function hasUser({ accountUsers }: AccountContextRecord, email: string) {
  return accountUsers.some(({ mobileUser }) => mobileUser.email__c?.toLowerCase() === email.toLowerCase());
}
