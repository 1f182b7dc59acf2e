import { CUSTOM_VALUE } from '@/features/vehicle-form/customVehicleItems';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import { VEHICLE_FORM_CUSTOM_FIELD_MAP, type VehicleLevel } from '@/features/vehicle-form/vehicleLevels';

export type RequiredField = VehicleLevel | 'license_plate_state' | 'license_plate_number';

interface Circumstances {
  isChargePerVehicle: boolean;
  /** Staff fill in the form for a customer. They may leave out the vehicle, but not half of it. */
  actsForCustomer: boolean;
}

/** Whether the field has what a vehicle needs to be saved. */
export function validateRequired(
  field: RequiredField,
  values: VehicleFormValues,
  { isChargePerVehicle, actsForCustomer }: Circumstances,
) {
  if (field === 'license_plate_state' || field === 'license_plate_number') {
    return !isChargePerVehicle || Boolean(values[field]);
  }
  if (actsForCustomer && !values.year) return true;
  const value = values[field];
  return Boolean(value === CUSTOM_VALUE ? values[VEHICLE_FORM_CUSTOM_FIELD_MAP[field]] : value);
}
