import { type AccountVehicle, initializeContext } from '@/core';
import type { GarageVehicle, GuestVehicle } from '@/features/vehicles/GarageVehicle';

interface VehicleContextAttendantAppValue {
  /** The car that is served. */
  vehicleId?: number | null;
  setVehicleId: (id: number | null | undefined) => void;
  /** Missing for a car that isn't on the customer's account. */
  currentVehicle?: AccountVehicle;
  /** How it's shown. The guest vehicle stands for none. */
  currentGarageVehicle: GarageVehicle | GuestVehicle;
  loadingCurrentGarageVehicle: boolean;
}

export const [VehicleContextAttendantApp, useVehicleContextAttendantApp, VehicleContextProviderAttendantApp] =
  initializeContext<VehicleContextAttendantAppValue>('Attendant App Vehicle');
