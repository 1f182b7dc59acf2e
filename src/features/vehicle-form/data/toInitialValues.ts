import type { EnteredFields } from '@/features/vehicle-form/VehicleFormValues';
import type { OwnVehicle } from '@/features/vehicles/GarageVehicle';
import type { VehicleInitialValues } from './VehicleInitialValues';

/** A vehicle of the garage as the form opens on it. */
export function toInitialValues(known: OwnVehicle): VehicleInitialValues {
  const { id, year, make, model, body, color, accountVehicle } = known;
  const { license_plate_state, license_plate_number, is_temp_tag, vin } = accountVehicle.vehicle;
  return {
    // The names of a vehicle that isn't known only say so.
    ...(color && { year, make, model, body, color }),
    license_plate_state,
    license_plate_number,
    is_temp_tag,
    vin,
    vehicle_id: id,
  } satisfies EnteredFields;
}
