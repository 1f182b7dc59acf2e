import { use } from 'react';
import { EEndpointType } from '@/common';
import {
  ApiContext,
  CAN_DELETE_USER_ENDPOINT,
  DELETE_USER_ENDPOINT,
  type MobileUser,
  UPDATE_CURRENT_USER_ENDPOINT,
  useLatestRequest,
  useUserImpersonation,
  type useZudUser,
  type ZudUserContextRecord,
} from '@/core';

/** What users can do with their own record. */
export function useUserOperations({
  zudUserContext,
  switchZudContext,
}: Pick<ReturnType<typeof useZudUser>, 'zudUserContext' | 'switchZudContext'>) {
  const { accountIdHeader, post } = use(ApiContext);
  const { userKey } = useUserImpersonation();
  const changes = useLatestRequest(userKey, accountIdHeader);
  const userId = zudUserContext?.mobileUser.external_id__c;

  return {
    async updateUserInfo(fields: Partial<MobileUser>) {
      const isLatest = changes.begin();
      const context = await post<ZudUserContextRecord>(EEndpointType.Public, UPDATE_CURRENT_USER_ENDPOINT, fields);
      if (isLatest()) switchZudContext(context);
    },
    getCanDeleteUserAccount: () => post<boolean>(EEndpointType.User, CAN_DELETE_USER_ENDPOINT, { userId }),
    deleteUserAccount: () => post<void>(EEndpointType.User, DELETE_USER_ENDPOINT, { userId }),
  };
}
