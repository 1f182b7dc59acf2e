import { compactPlate, EEndpointType } from '@/common';
import { useApi } from '@/core';
import { EMemberLookupType } from './EMemberLookupType';
import type { FindPosPlanResult, PosPlanLookupRequest } from './PosPlan';

/** Gives the search for a membership in the earlier point-of-sale system, by its plate or its tag. */
export function useFindLegacyPlanData() {
  return useFindPlan(PATHS);
}

/** The same in the system of a site itself, for memberships that the platform doesn't know yet. */
export function useFindLegacyPlanDataExternal() {
  return useFindPlan(EXTERNAL_PATHS);
}

type LookupPaths = Partial<Record<EMemberLookupType, string>>;

function useFindPlan(paths: LookupPaths) {
  const { post } = useApi(EEndpointType.User, 'pos-migration');

  return async (request?: PosPlanLookupRequest) => {
    // Whoever looks for a person's details gets a list elsewhere.
    if (!request || request.type === EMemberLookupType.UserInfo) return undefined;
    const { type, rfid, licensePlateNumber, licensePlateState, ...search } = request;
    const path = paths[type] ?? throwMigrationMembershipLookupTypeNotFoundError(type);
    // The form may still hold what was looked for the other way.
    const wanted =
      type === EMemberLookupType.AccountNumber
        ? { rfid }
        : { licensePlateNumber: licensePlateNumber && compactPlate(licensePlateNumber), licensePlateState };
    return post<FindPosPlanResult | undefined>(path, { ...search, ...wanted });
  };
}

export function throwMigrationMembershipLookupTypeNotFoundError(type: string): never {
  throw new Error(`Migration membership lookup type '${type}' not supported`);
}

const PATHS: LookupPaths = {
  [EMemberLookupType.AccountNumber]: 'find-plan-by-rfid',
  [EMemberLookupType.LicensePlate]: 'find-plan-by-license-plate',
};

const EXTERNAL_PATHS: LookupPaths = {
  [EMemberLookupType.AccountNumber]: 'find-plan-by-rfid-external',
  [EMemberLookupType.LicensePlate]: 'find-plan-by-license-plate-external',
};
