import { useEvoxApi } from '@/core';
import type { ScanResult } from '@/features/vehicle-capture/OCRScanFlowContext';
import type { VehicleInitialValues } from '@/features/vehicle-form/data/VehicleInitialValues';
import { useFillVehicleForm } from '@/features/vehicle-form/state/useFillVehicleForm';

/** Finds the vehicle of a VIN and fills the vehicle form with it, or with the VIN alone where none is known. */
export function useVINLookupVehicleForm(onFound?: () => unknown) {
  const { post } = useEvoxApi();
  const beginToFill = useFillVehicleForm();

  const lookupVehicleDetails = async (vin: string): Promise<ScanResult<VinDetails>> => {
    const fill = beginToFill();
    const { success, evoxVehicle } = await post<VinAnswer>('look-up-vin', { vin });
    const isFound = success && Object.keys(evoxVehicle ?? {}).length > 0;
    return { success: isFound, data: { vehicle: isFound ? evoxVehicle : undefined, vin, fill } };
  };

  const onDetailsFound = async ({ success, data }: ScanResult<VinDetails>) => {
    await data?.fill({ ...data.vehicle, vin: data.vin });
    if (success) await onFound?.();
  };

  return {
    lookupVehicleDetails,
    onDetailsFound,
    executeVINLookup: async (vin: string) => onDetailsFound(await lookupVehicleDetails(vin)),
  };
}

interface VinAnswer {
  success: boolean;
  evoxVehicle?: VehicleInitialValues | null;
}

interface VinDetails {
  vin: string;
  vehicle?: VehicleInitialValues | null;
  /** Fills the form that was open when the VIN was looked up. */
  fill: (found: VehicleInitialValues) => Promise<void>;
}
