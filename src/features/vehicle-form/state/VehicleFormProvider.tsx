import type { PropsWithChildren } from 'react';
import { useForm } from 'react-hook-form';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import { toFormValues } from './toFormValues';
import { useVehicleFormInitialValues } from './useVehicleFormInitialValues';
import { VehicleFormContextProvider } from './VehicleFormContext';

/** Stands around the app's sheet too: parts of the form open in there. */
export function VehicleFormProvider({ children }: PropsWithChildren) {
  const form = useForm<VehicleFormValues>({ mode: 'onChange', defaultValues: toFormValues() });
  useVehicleFormInitialValues(form);

  return <VehicleFormContextProvider value={form}>{children}</VehicleFormContextProvider>;
}
