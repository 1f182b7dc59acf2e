import { useContext } from 'react';
import { EEndpointType } from '@/common';
import {
  type AccountContextRecord,
  ApiContext,
  type ApiOptions,
  ApiUtility,
  assert,
  ME_ENDPOINT,
  type RequestFailure,
  useAccountsApi,
  type ZudUserContextRecord,
} from '@/core';

/** Sends changes of an account. The server answers most of them with the account as it is afterwards. */
export function useAccountChangeApi() {
  const { get } = useContext(ApiContext);
  const { post } = useAccountsApi();

  return {
    change: <Answer = AccountContextRecord>(operation: string, accountId: string, modification: object) =>
      post<Answer>(operation, { accountId, modification }),

    /** A refusal is thrown with the platform's own error, from which screens tell why. */
    async tryChange<Answer = AccountContextRecord>(
      operation: string,
      accountId: string,
      modification: object,
    ): Promise<Answer> {
      const handleError = ApiUtility.createHandleError();
      const answer = await post<Answer>(operation, { accountId, modification }, { handleError });
      if (ApiUtility.isError(answer)) throw answer;
      return answer;
    },

    async getAccount(accountId: string, options?: ApiOptions) {
      const user = await get<ZudUserContextRecord | RequestFailure | undefined>(EEndpointType.Public, ME_ENDPOINT, {
        ...options,
        overrideAccountIdHeader: accountId,
      });
      if (ApiUtility.isError(user)) throw user;
      assert(user, `There was no answer for account ${accountId}.`);
      return user.accountContext;
    },
  };
}
