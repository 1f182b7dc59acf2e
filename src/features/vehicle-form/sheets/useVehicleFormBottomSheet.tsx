import { type ReactElement, use } from 'react';
import { FormProvider, useFormContext } from 'react-hook-form';
import { BottomSheetContext } from '@/ui';

/** Gives the function that opens a part of the form around it in the app's sheet, which stands outside the screens. */
export function useVehicleFormBottomSheet(content: ReactElement) {
  const { setContentAndOpenModal } = use(BottomSheetContext);
  const form = useFormContext();

  return () => setContentAndOpenModal(<FormProvider {...form}>{content}</FormProvider>);
}
