import { use } from 'react';
import { BottomSheetContext } from '@/ui';
import { AccountPickerBottomSheetCustomerApp, type AccountPickerOptions } from './AccountPickerBottomSheetCustomerApp';

export function useAccountPickerBottomSheetCustomerApp() {
  const { setContentAndOpenModal } = use(BottomSheetContext);
  const openAccountPicker = (options?: AccountPickerOptions) =>
    setContentAndOpenModal(<AccountPickerBottomSheetCustomerApp {...options} />);

  return {
    openAccountPicker,
    openAccountPickerWithEdit: (options?: AccountPickerOptions) => openAccountPicker({ allowEdit: true, ...options }),
  };
}
