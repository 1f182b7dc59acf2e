import { _CUSTOM_ITEMS_COLOR } from '@/common';
import { _CUSTOM_ITEMS_BODY_LOOKUP_MAP, CUSTOM_VALUE } from '@/features/vehicle-form/customVehicleItems';
import {
  VEHICLE_FORM_CUSTOM_FIELD_MAP,
  VEHICLE_FORM_STANDARD_LOOKUP_FIELDS,
  type VehicleLevel,
} from '@/features/vehicle-form/vehicleLevels';
import { type EvoxOption, type EvoxValue, isSameValue } from './EvoxOption';
import type { VehicleInitialValues } from './VehicleInitialValues';

type GetOptions = (level: VehicleLevel, vehicle: VehicleInitialValues) => Promise<EvoxOption[] | undefined>;

/**
 * Compares a vehicle with the vehicle data, from the year down. What isn't offered there becomes the customer's own
 * entry, and so does all below it. Gives nothing when it is overtaken.
 */
export async function matchVehicle(
  given: VehicleInitialValues,
  getOptions: GetOptions,
  isLatest: () => boolean,
): Promise<VehicleInitialValues | undefined> {
  const { year, license_plate_number, license_plate_state } = given;
  // The earlier system's way to say that it knows only the plate.
  if (year === 0) return { license_plate_number, license_plate_state };

  let vehicle = given;
  let isCustom = false;

  for (const level of VEHICLE_FORM_STANDARD_LOOKUP_FIELDS) {
    const options = await getOptions(level, vehicle);
    if (!isLatest()) return undefined;

    const value = vehicle[level];
    const isOffered = !value || options?.some(option => isSameValue(option.value, value));
    if (value !== CUSTOM_VALUE && (isCustom || !isOffered)) {
      const entry = value && TO_CUSTOM_ENTRY[level](value);
      vehicle = { ...vehicle, [level]: CUSTOM_VALUE, [VEHICLE_FORM_CUSTOM_FIELD_MAP[level]]: entry };
    }
    isCustom = vehicle[level] === CUSTOM_VALUE;
  }
  return vehicle;
}

const asItIs = (value: EvoxValue) => value;

/** Own bodies and colours are chosen from lists: of other names nothing is left. */
const TO_CUSTOM_ENTRY: Record<VehicleLevel, (value: EvoxValue) => EvoxValue | undefined> = {
  year: asItIs,
  make: asItIs,
  model: asItIs,
  body: body => _CUSTOM_ITEMS_BODY_LOOKUP_MAP[String(body)]?.value,
  color: color => _CUSTOM_ITEMS_COLOR.find(({ value }) => typeof color === 'object' && value === color.name)?.value,
};
