import { EErrorId } from '@/common';
import type { AccountContextRecord } from '@/core';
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
      change('remove-users', accountId, { userExternalIds }),
  };
}

function hasUser({ accountUsers }: AccountContextRecord, email: string) {
  return accountUsers.some(({ mobileUser }) => mobileUser.email__c?.toLowerCase() === email.toLowerCase());
}
