import { _CUSTOM_ITEMS_BODY_LOOKUP_MAP, CUSTOM_VALUE } from '@/features/vehicle-form/customVehicleItems';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import {
  VEHICLE_FORM_CUSTOM_FIELD_MAP,
  VEHICLE_FORM_STANDARD_LOOKUP_FIELDS,
  type VehicleLevel,
} from '@/features/vehicle-form/vehicleLevels';

/** What each level holds, in words, and whether that is the customer's own entry. Below an own entry all are. */
export function describeVehicle(values: VehicleFormValues) {
  let isCustom = false;
  return VEHICLE_FORM_STANDARD_LOOKUP_FIELDS.map(level => {
    isCustom ||= values[level] === CUSTOM_VALUE;
    return { level, isCustom, text: isCustom ? getOwnText(level, values) : getText(values[level]) };
  });
}

function getOwnText(level: VehicleLevel, values: VehicleFormValues) {
  if (level === 'body') return _CUSTOM_ITEMS_BODY_LOOKUP_MAP[values.bodyCustom ?? '']?.label;
  return getText(values[VEHICLE_FORM_CUSTOM_FIELD_MAP[level]]);
}

function getText(value: VehicleFormValues[VehicleLevel]) {
  const text = typeof value === 'object' ? value?.name : value;
  return text ? String(text) : undefined;
}
