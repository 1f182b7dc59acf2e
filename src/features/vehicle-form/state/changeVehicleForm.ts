import type { UseFormReturn } from 'react-hook-form';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';

/** Writes what was chosen, entered or found, and checks the whole form: the rules of one field look at others. */
export function changeVehicleForm(form: UseFormReturn<VehicleFormValues>, changes: VehicleFormValues) {
  form.setValues(changes, { shouldDirty: true, shouldTouch: true });
  return form.trigger();
}
