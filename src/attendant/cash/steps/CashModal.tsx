import type { PropsWithChildren } from 'react';
import { ZudModal } from '@/ui';
import { CashWarning, type CashWarningProps } from './CashWarning';
import { cancelAction } from './stepActions';

interface CashModalProps {
  title: string;
  /** What can be done with the chosen cash, each by a button of its own. */
  actions: { label: string; onPress: () => void }[];
  /** Whether something was chosen that can be moved. */
  isReady: boolean;
  /** Why the chosen cash can't be moved, where that can happen. */
  warning?: CashWarningProps;
  /** While the server is asked: then nothing can be changed, and the dialog stays. */
  loading: boolean;
  onDismiss: () => void;
}

/** On phones a touch beside the sheet, or a drag, would take away what was counted for minutes. */
export const KEPT_SHEET = {
  showBottomSheetOnMobile: true,
  enablePanDownToClose: false,
  backDropPressBehavior: 'none',
} as const;

/** A dialog in which staff say which bills and coins move. Only its buttons close it. */
export function CashModal({
  title,
  actions,
  isReady,
  warning,
  loading,
  onDismiss,
  children,
}: PropsWithChildren<CashModalProps>) {
  return (
    <ZudModal
      visible
      width="large"
      padding={4}
      gap={4}
      header={{ titleText: title, onClose: loading ? undefined : onDismiss }}
      bottomSheetConfig={KEPT_SHEET}
      notice={warning && <CashWarning {...warning} />}
      actionsConfig={{
        actions: [
          cancelAction(onDismiss, loading),
          ...actions.map(action => ({
            ...action,
            mode: 'principal-action',
            loading,
            disabled: loading || !isReady,
          })),
        ],
      }}
    >
      {children}
    </ZudModal>
  );
}
