import { type AccountVehicle, initializeContext } from '@/core';
import type { GarageVehicle, GuestVehicle } from '@/features/vehicles/GarageVehicle';
import type { ServeOptions } from './Served';

interface VehicleContextAttendantAppValue {
  /** The car that is served. */
  vehicleId?: number | null;
  isVehicleChosen: boolean;
  setVehicleId: (id: number | null | undefined, options?: Pick<ServeOptions, 'isVehicleChosen'>) => void;
  /** What this sale has put on the account. It's to go again with the sale while nothing has been sold for it. */
  addedVehicleId?: number;
  setAddedVehicleId: (id: number | undefined) => void;
  /** Missing for a car that isn't on the customer's account. */
  currentVehicle?: AccountVehicle;
  /** How it's shown. The guest vehicle stands for none. */
  currentGarageVehicle: GarageVehicle | GuestVehicle;
  loadingCurrentGarageVehicle: boolean;
}

export const [VehicleContextAttendantApp, useVehicleContextAttendantApp, VehicleContextProviderAttendantApp] =
  initializeContext<VehicleContextAttendantAppValue>('Attendant App Vehicle');
