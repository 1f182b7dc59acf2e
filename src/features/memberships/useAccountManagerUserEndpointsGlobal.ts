import { type AccountContextRecord, useAccountsApi } from '@/core';

export interface AddUsersModification {
  users: { name: string; email: string; priceId?: number }[];
  /** Where users are charged: that of the invoice which the customer has seen. */
  prorationDate?: number;
}

/** Adds people to an account and removes them. */
export function useAccountManagerUserEndpointsGlobal() {
  const { post } = useAccountsApi();

  return {
    addUsers: (accountId: string, modification: AddUsersModification) =>
      post<AccountContextRecord>('add-users', { accountId, modification }),
    removeUsers: (accountId: string, userExternalIds: string[]) =>
      post<AccountContextRecord>('remove-users', { accountId, modification: { userExternalIds } }),
  };
}
