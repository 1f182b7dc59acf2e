import { use } from 'react';
import { BottomSheetContext } from '@/ui';
import {
  AccountPickerBottomSheetAttendantApp,
  type AccountPickerOptions,
} from './AccountPickerBottomSheetAttendantApp';

export function useAccountPickerBottomSheetAttendantApp() {
  const { setContentAndOpenModal } = use(BottomSheetContext);
  return {
    openAccountPicker: (options?: AccountPickerOptions) =>
      setContentAndOpenModal(<AccountPickerBottomSheetAttendantApp {...options} />),
  };
}
