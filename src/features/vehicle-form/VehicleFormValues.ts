import type { EvoxColor } from '@/features/vehicles/GarageVehicle';
import type { CUSTOM_VALUE } from './customVehicleItems';
import type { VehicleLevel } from './vehicleLevels';

type Custom = typeof CUSTOM_VALUE;

/**
 * What the vehicle form hands over to be saved. Where a field holds `CUSTOM_VALUE`, the field of its name with "Custom"
 * has the customer's own value. A form that asks only for the plate has no `color` at all.
 */
export interface VehicleFormValues {
  year?: number | Custom | null;
  yearCustom?: string | number | null;
  make?: string | Custom | null;
  makeCustom?: string | null;
  model?: string | Custom | null;
  modelCustom?: string | null;
  body?: string | Custom | null;
  bodyCustom?: string | null;
  color?: EvoxColor | Custom | null;
  colorCustom?: string | null;
  license_plate_state?: string | null;
  license_plate_number?: string | null;
  is_temp_tag?: boolean | null;
  vin?: string | null;
  rfid_number?: string | null;
}

/**
 * The fields that the server stores as they were entered; the vehicle data and the tag reach it in other ways. What reads
 * or sends them `satisfies` this, so that a new field can't be forgotten.
 */
export type EnteredFields = Record<string, unknown> &
  Record<Exclude<keyof VehicleFormValues, VehicleLevel | `${VehicleLevel}Custom` | 'rfid_number'>, unknown>;
