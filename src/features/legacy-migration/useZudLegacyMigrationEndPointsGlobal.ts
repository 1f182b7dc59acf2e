import { EEndpointType } from '@/common';
import { ApiUtility, type RequestFailure, useApi } from '@/core';

/** Moves memberships along from the operator's earlier system. A refusal is an answer too: see `ApiUtility.isError`. */
export function useZudLegacyMigrationEndPointsGlobal() {
  const { post } = useApi(EEndpointType.User, 'zud-legacy-migration');
  const handleError = ApiUtility.createHandleError();

  return {
    /** To the site of that external id. */
    migrate: (locationId: string) => post<unknown>('migrate', { locationId }, { handleError }),
    checkCanMigrate: () => post<boolean | RequestFailure>('check-can-migrate', undefined, { handleError }),
  };
}
