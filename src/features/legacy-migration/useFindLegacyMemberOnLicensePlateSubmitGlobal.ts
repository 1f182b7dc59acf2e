import { useErrorHandler } from '@/core';
import type { LicensePlate } from '@/features/garage/useAddVehicleByAccountId';
import { useLocationContext } from '@/features/locations/LocationContext';
import { EMemberLookupType } from './EMemberLookupType';
import { type FindPosPlanResult, isPlanFound } from './PosPlan';
import { useFindLegacyPlanData } from './useFindLegacyPlanData';
import { useGetPlanSale } from './useGetPlanSale';

interface LegacyMemberSearch {
  setMigratedPlanData: (found: FindPosPlanResult) => void;
  /** Off where no plan can be brought along. Then nobody looks for one. */
  isMigrationOn?: boolean;
}

/**
 * Looks whether a plate that is about to be added already has a membership in the earlier point-of-sale system, which
 * can go on here.
 */
export function useFindLegacyMemberOnLicensePlateSubmitGlobal({
  setMigratedPlanData,
  isMigrationOn = true,
}: LegacyMemberSearch) {
  const { currentLocation } = useLocationContext();
  const findPlan = useFindLegacyPlanData();
  const getPlanSale = useGetPlanSale();
  const handleError = useErrorHandler();

  return {
    /** Whether one was found, and is held for the migration. It never fails: without an answer there is none. */
    async searchLegacyMembersOnLicensePlateSubmit(plate: Partial<LicensePlate>) {
      if (!isMigrationOn) return false;
      const found = await findPlan({
        type: EMemberLookupType.LicensePlate,
        licensePlateNumber: plate.license_plate_number,
        licensePlateState: plate.license_plate_state,
        locationId: currentLocation?.external_id__c,
      }).catch((error: unknown) => {
        handleError(error, 'Something went wrong. Please contact support.');
        return undefined;
      });
      if (!isPlanFound(found) || getPlanSale(found.plan) !== 'sold') return false;
      setMigratedPlanData(found);
      return true;
    },
  };
}
