import { CUSTOM_VALUE } from '@/features/vehicle-form/customVehicleItems';
import type { VehicleInitialValues } from '@/features/vehicle-form/data/VehicleInitialValues';
import type { EnteredFields, VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import {
  VEHICLE_FORM_CUSTOM_FIELD_MAP,
  VEHICLE_FORM_STANDARD_LOOKUP_FIELDS,
} from '@/features/vehicle-form/vehicleLevels';

/** The vehicle as the form holds it: every field is there, those without a value with none. */
export function toFormValues(vehicle: VehicleInitialValues = {}, capturesVin = false): VehicleFormValues {
  const { vin, ...entered } = {
    license_plate_state: vehicle.license_plate_state ?? null,
    license_plate_number: vehicle.license_plate_number ?? null,
    is_temp_tag: vehicle.is_temp_tag ?? false,
    vin: vehicle.vin ?? null,
  } satisfies EnteredFields;
  return {
    ...toLevelValues(vehicle),
    ...entered,
    // Where the tenant doesn't ask for it, the one that the platform knows is left alone.
    ...(capturesVin && { vin }),
  };
}

/** What the vehicle data tells, or the customer has entered in its place. */
export function toLevelValues(vehicle: VehicleInitialValues): VehicleFormValues {
  const levels = VEHICLE_FORM_STANDARD_LOOKUP_FIELDS.flatMap(level => {
    const customField = VEHICLE_FORM_CUSTOM_FIELD_MAP[level];
    const entry = vehicle[customField] || null;
    const isCustom = entry !== null || vehicle[level] === CUSTOM_VALUE;
    return [
      [level, isCustom ? CUSTOM_VALUE : (vehicle[level] ?? null)],
      [customField, entry],
    ];
  });
  return Object.fromEntries(levels);
}
