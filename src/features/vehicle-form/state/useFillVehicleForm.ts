import { use } from 'react';
import { EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import type { VehicleInitialValues } from '@/features/vehicle-form/data/VehicleInitialValues';
import { changeVehicleForm } from './changeVehicleForm';
import { toLevelValues } from './toFormValues';
import { useVehicleFormContext } from './VehicleFormContext';

/**
 * For look-ups by which the open form is filled anew: only what they can tell changes. What it returns is called before
 * asking, and gives the function that takes the answer:
 *
 * ```ts
 * const fill = beginToFill();
 * await fill(await lookUp(vin));
 * ```
 *
 * Nothing happens when the form has been closed or opened on another vehicle in between, or when another look-up has
 * begun. Otherwise the form counts as changed.
 */
export function useFillVehicleForm() {
  const { beginLookUp } = use(EvoxDataContext);
  const form = useVehicleFormContext();

  return () => {
    const match = beginLookUp();
    return async (found: VehicleInitialValues) => {
      const vehicle = await match(found);
      if (!vehicle) return;
      await changeVehicleForm(form, { ...toLevelValues(vehicle), vin: vehicle.vin ?? null });
    };
  };
}
