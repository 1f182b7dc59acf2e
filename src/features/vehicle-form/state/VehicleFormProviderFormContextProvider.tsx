import type { PropsWithChildren } from 'react';
import { FormProvider } from 'react-hook-form';
import { useVehicleFormContext } from './VehicleFormContext';

/** Lets the kit's inputs and submit buttons within it belong to the vehicle form. */
export function VehicleFormProviderFormContextProvider({ children }: PropsWithChildren) {
  return <FormProvider {...useVehicleFormContext()}>{children}</FormProvider>;
}
