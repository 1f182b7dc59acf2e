import type { EnteredFields, VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import type { EvoxColor } from '@/features/vehicles/GarageVehicle';

interface NewVehicleDetails {
  /** Stands for all that the vehicle data knows of the vehicle. */
  color?: EvoxIds | null;
  doesNotHaveLicensePlate?: boolean;
}

type EvoxIds = Pick<EvoxColor, 'id' | 'vif_id'>;

/** A vehicle as the server adds it. */
export const toNewVehicle = (
  { license_plate_state, license_plate_number, is_temp_tag, vin }: VehicleFormValues,
  { color, doesNotHaveLicensePlate = false }: NewVehicleDetails = {},
) =>
  ({
    license_plate_state,
    license_plate_number,
    is_temp_tag: is_temp_tag ?? false,
    vin,
    vif_id: color?.vif_id ?? NO_COLOR.vif_id,
    color_id: color?.id ?? NO_COLOR.id,
    does_not_have_license_plate: doesNotHaveLicensePlate,
  }) satisfies EnteredFields;

/** What changes of a vehicle. The server keeps what is undefined here. */
export const toChangedVehicle = (
  id: number,
  { license_plate_state, license_plate_number, vin }: VehicleFormValues,
  color?: EvoxIds,
) =>
  ({
    id,
    license_plate_state,
    license_plate_number,
    // The server hears of temporary tags only with a new vehicle.
    is_temp_tag: undefined,
    // No form takes a VIN away.
    vin: vin || undefined,
    vif_id: color?.vif_id,
    color_id: color?.id,
  }) satisfies EnteredFields;

/** Of a vehicle without details. */
export const NO_COLOR: EvoxIds = { id: -1, vif_id: -1 };
