import { use } from 'react';
import { ZudButton } from '@/ui/buttons/ZudButton';
import { BottomSheetContext } from './BottomSheetContext';

/** Closes the app's sheet without an answer. */
export function SheetCancelButton() {
  const { closeBottomSheetModal } = use(BottomSheetContext);
  return (
    <ZudButton
      buttonType="text"
      colorType="primary"
      size="sm"
      fullWidth
      label="Cancel"
      onPress={closeBottomSheetModal}
    />
  );
}
