import { createContext } from 'react';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import { forEachLevel, type VehicleLevel } from '@/features/vehicle-form/vehicleLevels';
import { type EvoxOption, ONLY_CUSTOM } from './EvoxOption';
import type { VehicleInitialValues } from './VehicleInitialValues';

/** The lists of the vehicle data, and the vehicle that the form opens on. */
export interface EvoxData {
  /** What there is to choose from. */
  options: Record<VehicleLevel, EvoxOption[]>;
  isLoadingOptions: Record<VehicleLevel, boolean>;
  isLoadingYears: boolean;
  /** Any of the lists but the bodies. */
  loading: boolean;

  vehicleInitialValues?: VehicleInitialValues;
  /** While a vehicle is compared with the lists before the form opens on it. */
  isLoadingInitialData: boolean;
  isLookingUpVehicle: boolean;

  /**
   * Opens the form on a vehicle, or on none. What the vehicle data doesn't know becomes the customer's own entry. With
   * `skipLoad` the values are taken as they are: they have been through this before.
   */
  setVehicleInitialValues: (values?: VehicleInitialValues | null, skipLoad?: boolean) => Promise<void>;
  /** Opens the form on the vehicle that has the plate, or else on the plate alone. */
  lookupVehicleData: (plate: LicensePlateValues, vehicleId?: number | null) => Promise<void>;

  /** Loads the years once. Missing outside the provider. */
  getYears?: () => Promise<EvoxOption[] | undefined>;
  /** Loads what there is to choose from. Gives nothing where it fails or is overtaken by another vehicle. */
  loadOptions: (level: VehicleLevel, vehicle: VehicleFormValues) => Promise<EvoxOption[] | undefined>;

  /** Kept by whoever shows the present vehicle: tells later whether the form has been opened on another one since. */
  isStillOpen: () => boolean;
  /**
   * Called before a vehicle is looked up for the open form. Gives the function that compares what was found with the
   * lists. It gives nothing when the form has been closed or opened on another vehicle since, or asks anew.
   */
  beginLookUp: () => (found: VehicleInitialValues) => Promise<VehicleInitialValues | undefined>;
}

export type LicensePlateValues = Pick<
  VehicleInitialValues,
  'license_plate_number' | 'license_plate_state' | 'is_temp_tag'
>;

const nothing = async () => undefined;

/** Outside the provider there is nothing to choose from. */
export const EvoxDataContext = createContext<EvoxData>({
  options: forEachLevel(ONLY_CUSTOM),
  isLoadingOptions: forEachLevel(false),
  isLoadingYears: false,
  loading: false,
  isLoadingInitialData: false,
  isLookingUpVehicle: false,
  setVehicleInitialValues: nothing,
  lookupVehicleData: nothing,
  loadOptions: nothing,
  isStillOpen: () => false,
  beginLookUp: () => nothing,
});
