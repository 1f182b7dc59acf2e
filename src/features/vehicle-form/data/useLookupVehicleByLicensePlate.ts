import { useEvoxApi } from '@/core';
import type { LicensePlateValues } from './EvoxDataContext';
import type { VehicleInitialValues } from './VehicleInitialValues';

export function useLookupVehicleByLicensePlate() {
  const { post } = useEvoxApi();

  return async ({ license_plate_state, license_plate_number }: LicensePlateValues) => {
    if (!license_plate_state || !license_plate_number) return undefined;
    const answer = await post<PlateAnswer | undefined>('look-up-license-plate', {
      licensePlateState: license_plate_state,
      licensePlateNumber: license_plate_number,
    });
    return answer?.success ? answer.evoxVehicle : undefined;
  };
}

interface PlateAnswer {
  success: boolean;
  evoxVehicle?: Pick<VehicleInitialValues, 'year' | 'make' | 'model' | 'body'>;
}
