import { EFindPlanResultStatus } from '@/common';
import { useErrorHandler } from '@/core';
import type { LicensePlate } from '@/features/garage/useAddVehicleByAccountId';
import { useLocationContext } from '@/features/locations/LocationContext';
import { EMemberLookupType } from './EMemberLookupType';
import type { FindPosPlanResult } from './PosPlan';
import { useFindLegacyPlanData } from './useFindLegacyPlanData';

interface LegacyMemberSearch {
  setMigratedPlanData: (found: FindPosPlanResult) => void;
}

/** Looks whether a plate that is about to be added already has a membership in the earlier point-of-sale system. */
export function useFindLegacyMemberOnLicensePlateSubmitGlobal({ setMigratedPlanData }: LegacyMemberSearch) {
  const { currentLocation } = useLocationContext();
  const findPlan = useFindLegacyPlanData();
  const handleError = useErrorHandler();

  return {
    /** Whether one was found, and is held for the migration. It never fails: without an answer there is none. */
    async searchLegacyMembersOnLicensePlateSubmit(plate: Partial<LicensePlate>) {
      const found = await findPlan({
        type: EMemberLookupType.LicensePlate,
        licensePlateNumber: plate.license_plate_number,
        licensePlateState: plate.license_plate_state,
        locationId: currentLocation?.external_id__c,
      }).catch((error: unknown) => {
        handleError(error, 'Something went wrong. Please contact support.');
      });
      if (found?.status !== EFindPlanResultStatus.Success) return false;
      setMigratedPlanData(found);
      return true;
    },
  };
}
