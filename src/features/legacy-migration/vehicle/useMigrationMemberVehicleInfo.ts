import { use, useState } from 'react';
import type { AccountVehicle } from '@/core';
import { useLatestRequest } from '@/core';
import { useVehicleScreenConfig } from '@/features/garage/add/useVehicleScreenConfig';
import { EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import { toInitialValues } from '@/features/vehicle-form/data/toInitialValues';
import type { useFindExistingVehicleGlobal } from '@/features/vehicle-form/license-plate/useFindExistingVehicleGlobal';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import type { OwnVehicle } from '@/features/vehicles/GarageVehicle';

interface MemberVehicle {
  licensePlateNumber?: string | null;
  licensePlateState?: string | null;
  isTempTag?: boolean | null;
  findExistingVehicle: ReturnType<typeof useFindExistingVehicleGlobal>;
  fetchGarageVehicles: (vehicles: AccountVehicle[]) => Promise<OwnVehicle[]>;
  /** What the customer has told of the vehicle already. */
  pendingVehicleDetails?: VehicleFormValues;
  onPendingDetailsApplied?: () => void;
}

/** Opens the vehicle form on the vehicle of a plan that was found, as far as anything is known of it. */
export function useMigrationMemberVehicleInfo({
  licensePlateNumber,
  licensePlateState,
  isTempTag,
  findExistingVehicle,
  fetchGarageVehicles,
  pendingVehicleDetails,
  onPendingDetailsApplied,
}: MemberVehicle) {
  const { isLoadingInitialData, setVehicleInitialValues, lookupVehicleData } = use(EvoxDataContext);
  const { showLicensePlateSearch } = useVehicleScreenConfig();
  const [isWaiting, setIsWaiting] = useState(true);
  const lookUps = useLatestRequest();

  const plate = {
    license_plate_number: licensePlateNumber,
    license_plate_state: licensePlateState || null,
    is_temp_tag: isTempTag,
  };

  const openOnExisting = async (existing: AccountVehicle, isLatest: () => boolean) => {
    const [known] = await fetchGarageVehicles([existing]);
    if (known && isLatest()) await setVehicleInitialValues(toInitialValues(known));
  };

  const openForm = async (isLatest: () => boolean) => {
    if (!licensePlateNumber) return setVehicleInitialValues();
    const existing = findExistingVehicle(licensePlateNumber, licensePlateState);
    const { license_plate_number, license_plate_state } = pendingVehicleDetails ?? {};
    // Another car of the garage keeps its own details.
    const isOther = existing && existing !== findExistingVehicle(license_plate_number, license_plate_state);
    if (pendingVehicleDetails && !isOther) {
      onPendingDetailsApplied?.();
      return setVehicleInitialValues({ ...pendingVehicleDetails, ...plate }, true);
    }
    if (showLicensePlateSearch) return setVehicleInitialValues(plate);

    if (existing) return openOnExisting(existing, isLatest);
    return lookupVehicleData(plate).catch(async () => {
      // Reported by the request. The customer chooses the rest.
      if (isLatest()) await setVehicleInitialValues(plate);
    });
  };

  return {
    async lookupMemberVehicle() {
      const isLatest = lookUps.begin();
      setIsWaiting(true);
      await openForm(isLatest);
      if (isLatest()) setIsWaiting(false);
    },
    isWaiting,
    loadingVehicleData: isWaiting || isLoadingInitialData,
  };
}
