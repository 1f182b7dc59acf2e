import type { UseFormReturn } from 'react-hook-form';
import { initializeContext } from '@/core';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';

/** The vehicle form. Its rows, lists and sheets stand on different screens. */
export const [VehicleFormContext, useVehicleFormContext, VehicleFormContextProvider] =
  initializeContext<UseFormReturn<VehicleFormValues>>('Vehicle Form');
