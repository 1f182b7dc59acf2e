import type { VehicleRecord } from '@/core';
import type { VehiclePhotoUrls } from '@/features/vehicles/getVehiclePhotoUrl';

/** What stands beside a code of its vehicle. Those of the garage are such, and the guest vehicle too. */
export interface ShownVehicle extends VehiclePhotoUrls {
  make: string;
  model: string;
  accountVehicle?: { vehicle?: Pick<VehicleRecord, 'license_plate_state' | 'license_plate_number'> | null } | null;
}
