import { EEndpointType } from '@/common';
import { ApiUtility, askUntilDone, type RequestFailure, useApi } from '@/core';

/** Moves memberships along from the operator's earlier system. A refusal is an answer too: see `ApiUtility.isError`. */
export function useZudLegacyMigrationEndPointsGlobal() {
  const { post } = useApi(EEndpointType.User, 'zud-legacy-migration');
  const handleError = ApiUtility.createHandleError();

  const checkCanMigrate = () => post<boolean | RequestFailure>('check-can-migrate', undefined, { handleError });

  return {
    /** To the site of that external id. */
    migrate: (locationId: string) =>
      post<unknown>('migrate', { locationId }, { handleError }).catch(async (error: unknown) => {
        // The answer may have been lost on the way. There's nothing left to move then, or soon.
        if (!(await askUntilDone(async () => (await checkCanMigrate()) === false))) throw error;
      }),
    checkCanMigrate,
  };
}
