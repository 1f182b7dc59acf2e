import { TEST_IDS } from '@/core';
import { EkModal, type EkModalProps } from '@/ui/modal/EkModal';

/** The older modal for forms. */
export function EkKeyboardAwareModal({ testID = TEST_IDS.KeyboardAwareModal_EkModal, ...props }: EkModalProps) {
  return <EkModal {...props} testID={testID} />;
}
