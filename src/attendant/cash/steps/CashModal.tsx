import type { PropsWithChildren } from 'react';
import { ZudContainer, ZudModal, ZudNoteCard } from '@/ui';
import { cancelAction } from './stepActions';

interface CashModalProps {
  title: string;
  /** What can be done with the chosen cash, each by a button of its own. */
  actions: { label: string; onPress: () => void }[];
  /** Whether something was chosen that can be moved. */
  isReady: boolean;
  /** Why the chosen cash can't be moved. This stays in view above the long list of bills and coins. */
  warning?: { header?: string; body: string; testID?: string } | false;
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
      customHeader={
        warning ? (
          <ZudContainer padding={4} paddingBottom={0}>
            <ZudNoteCard {...warning} colorType="error" icon="alert" />
          </ZudContainer>
        ) : undefined
      }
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
