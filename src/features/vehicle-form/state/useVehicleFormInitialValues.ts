import { use } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { useBrandingContext } from '@/core';
import { EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import { useOnChangeBeforeShown } from '@/features/vehicle-form/useOnChangeBeforeShown';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import { changeVehicleForm } from './changeVehicleForm';
import { toFormValues } from './toFormValues';

/** Fills the form anew for each vehicle that it is opened on. */
export function useVehicleFormInitialValues(form: UseFormReturn<VehicleFormValues>) {
  const { vehicleInitialValues } = use(EvoxDataContext);
  const capturesVin = useBrandingContext().info?.capture_vin_on_vehicle ?? false;

  useOnChangeBeforeShown(() => {
    const values = toFormValues(vehicleInitialValues, capturesVin);
    // Of a new vehicle all counts as changed: what was looked up for it can be saved as it is.
    const unchanged = vehicleInitialValues?.vehicle_id ? values : toFormValues({}, capturesVin);
    form.reset(unchanged, { keepFieldsRef: true });
    changeVehicleForm(form, values);
  }, [vehicleInitialValues, capturesVin]);
}
