import { EEndpointType } from '@/common';
import { useApi } from '@/core';
import { EMemberLookupType } from './EMemberLookupType';
import type { FindPosPlanResult, PosPlanLookupRequest } from './PosPlan';

/** Gives the search for a membership in the earlier point-of-sale system, by its plate or its tag. */
export function useFindLegacyPlanData() {
  const { post } = useApi(EEndpointType.User, 'pos-migration');

  return async (request?: PosPlanLookupRequest) => {
    // Whoever looks for a person's details gets a list elsewhere.
    if (!request || request.type === EMemberLookupType.UserInfo) return undefined;
    const { type, ...search } = request;
    const path = PATHS[type] ?? throwMigrationMembershipLookupTypeNotFoundError(type);
    return post<FindPosPlanResult | undefined>(path, search);
  };
}

export function throwMigrationMembershipLookupTypeNotFoundError(type: string): never {
  throw new Error(`Migration membership lookup type '${type}' not supported`);
}

const PATHS: Partial<Record<EMemberLookupType, string>> = {
  [EMemberLookupType.AccountNumber]: 'find-plan-by-rfid',
  [EMemberLookupType.LicensePlate]: 'find-plan-by-license-plate',
};
