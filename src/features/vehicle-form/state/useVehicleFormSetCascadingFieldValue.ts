import { use } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { type EvoxData, EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import type { EvoxValue } from '@/features/vehicle-form/data/EvoxOption';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import { VEHICLE_FORM_CASCADE_MAP, type VehicleLevel } from '@/features/vehicle-form/vehicleLevels';
import { changeVehicleForm } from './changeVehicleForm';
import { useVehicleFormContext } from './VehicleFormContext';
import { chooseValue } from './vehicleChanges';

/** Sets a level and loads what the next one offers. A single value there is chosen by itself, and so on down. */
export function useVehicleFormSetCascadingFieldValue() {
  const { loadOptions } = use(EvoxDataContext);
  const form = useVehicleFormContext();

  return (level: VehicleLevel, value: EvoxValue) => setCascadingFieldValue(form, loadOptions, level, value);
}

async function setCascadingFieldValue(
  form: UseFormReturn<VehicleFormValues>,
  loadOptions: EvoxData['loadOptions'],
  level: VehicleLevel,
  value: EvoxValue,
): Promise<void> {
  changeVehicleForm(form, chooseValue(level, value));
  const [next] = VEHICLE_FORM_CASCADE_MAP[level].cascadingFields;
  if (!next) return;

  const options = await loadOptions(next, form.getValues());
  const [only, other, ...more] = options ?? [];
  // The second option is "OTHER". Meanwhile the customer may have entered a value of their own.
  const isSingle = only && other && !more.length;
  if (isSingle && form.getValues(level) === value) await setCascadingFieldValue(form, loadOptions, next, only.value);
}
