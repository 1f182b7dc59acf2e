import { CUSTOM_VALUE } from '@/features/vehicle-form/customVehicleItems';
import type { EvoxValue } from '@/features/vehicle-form/data/EvoxOption';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import {
  VEHICLE_FORM_CASCADE_MAP,
  VEHICLE_FORM_CUSTOM_FIELD_MAP,
  type VehicleLevel,
} from '@/features/vehicle-form/vehicleLevels';

/** A value from the vehicle data. What stood below it was chosen for another one. */
export function chooseValue(level: VehicleLevel, value: EvoxValue): VehicleFormValues {
  const { cascadingFields, cascadingCustomFields } = VEHICLE_FORM_CASCADE_MAP[level];
  return { ...setAll([...cascadingFields, ...cascadingCustomFields], null), [level]: value };
}

/** The customer's own entry. The vehicle data has nothing to offer below it; own entries there stay. */
export function enterCustomValue(level: VehicleLevel, entry: string): VehicleFormValues {
  const { cascadingFields } = VEHICLE_FORM_CASCADE_MAP[level];
  return { ...setAll([level, ...cascadingFields], CUSTOM_VALUE), [VEHICLE_FORM_CUSTOM_FIELD_MAP[level]]: entry };
}

function setAll<Value>(fields: string[], value: Value) {
  return Object.fromEntries(fields.map(field => [field, value]));
}
