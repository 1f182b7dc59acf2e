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

/** A dialog in which staff say which bills and coins move. */
export function CashModal({
  title,
  actions,
  isReady,
  warning,
  loading,
  onDismiss,
  children,
}: PropsWithChildren<CashModalProps>) {
  const dismiss = loading ? undefined : onDismiss;
  return (
    <ZudModal
      visible
      width="large"
      padding={4}
      gap={4}
      header={{ titleText: title, onClose: dismiss }}
      notice={warning && <CashWarning {...warning} />}
      onDismiss={dismiss}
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
