import { useWatch } from 'react-hook-form';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import { useVehicleFormContext } from './VehicleFormContext';

/** What the vehicle form holds at present, wherever it is asked from. */
export function useVehicleFormValues(): VehicleFormValues {
  const { control } = useVehicleFormContext();
  // Not what is being typed in a sheet: that would draw all rows anew at each letter.
  const values = useWatch({ control, name: FIELDS, exact: true });
  return Object.fromEntries(FIELDS.map((field, index) => [field, values[index]]));
}

const FIELDS = [
  'year',
  'yearCustom',
  'make',
  'makeCustom',
  'model',
  'modelCustom',
  'body',
  'bodyCustom',
  'color',
  'colorCustom',
  'license_plate_state',
  'license_plate_number',
  'vin',
] as const satisfies (keyof VehicleFormValues)[];
