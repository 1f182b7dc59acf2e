import { type AccountContextRecord, ErrorUtility, useAccountsApi } from '@/core';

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
      ErrorUtility.watchError(() => post<AccountContextRecord>('add-users', { accountId, modification })),
    removeUsers: (accountId: string, userExternalIds: string[]) =>
      ErrorUtility.watchError(() =>
        post<AccountContextRecord>('remove-users', { accountId, modification: { userExternalIds } }),
      ),
  };
}
