import { compareTexts } from '@/common';
import { _CUSTOM_ITEM } from '@/features/vehicle-form/customVehicleItems';
import type { EvoxColor } from '@/features/vehicles/GarageVehicle';

/** What a level of the vehicle can hold: a year, the name of a make, model or body, or a colour. */
export type EvoxValue = number | string | EvoxColor;

/** An entry of one of the lists to choose from. */
export interface EvoxOption {
  label: string;
  value: EvoxValue;
}

/** A list as it is before it has been loaded, and when that fails: the customer can still enter their own. */
export const ONLY_CUSTOM: EvoxOption[] = [_CUSTOM_ITEM];

export function createYearOptions(years: number[]): EvoxOption[] {
  const options = years.map(year => ({ label: String(year), value: year }));
  return [...options.sort((one, other) => compareTexts(other.label, one.label)), _CUSTOM_ITEM];
}

export function createOptions(values: (string | EvoxColor)[]): EvoxOption[] {
  const options = values.map(value => ({
    label: (typeof value === 'string' ? value : value.name).toUpperCase(),
    value,
  }));
  return [...options.sort((one, other) => compareTexts(one.label, other.label)), _CUSTOM_ITEM];
}

/** Colours are the same by their id: a vehicle's record of one can name it otherwise than the list does. */
export function isSameValue(one: EvoxValue | null | undefined, other: EvoxValue | null | undefined) {
  return getKey(one) === getKey(other);
}

function getKey(value: EvoxValue | null | undefined) {
  return typeof value === 'object' ? value?.id : value;
}
