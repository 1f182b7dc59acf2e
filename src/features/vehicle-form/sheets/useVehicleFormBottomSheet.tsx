import { type ReactElement, use } from 'react';
import { FormProvider, useFormContext } from 'react-hook-form';
import { EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import { useVehicleFormContext, VehicleFormContextProvider } from '@/features/vehicle-form/state/VehicleFormContext';
import { BottomSheetContext } from '@/ui';

/** Gives the function that opens a part of the form around it in the app's sheet, which stands outside the screens. */
export function useVehicleFormBottomSheet(content: ReactElement) {
  const { setContentAndOpenModal } = use(BottomSheetContext);
  const form = useFormContext();
  const vehicleForm = useVehicleFormContext();
  const data = use(EvoxDataContext);

  return () =>
    setContentAndOpenModal(
      <EvoxDataContext value={data}>
        <VehicleFormContextProvider value={vehicleForm}>
          <FormProvider {...form}>{content}</FormProvider>
        </VehicleFormContextProvider>
      </EvoxDataContext>,
    );
}
