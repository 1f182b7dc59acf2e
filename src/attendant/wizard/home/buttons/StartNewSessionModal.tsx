import { useSessionActions } from '@/attendant/sessions/useSessionActions';
import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { useAction, ZudConfirmationModal } from '@/ui';
import type { SessionActionModalProps } from './ReasonModal';

export default function StartNewSessionModal(modal: SessionActionModalProps) {
  const { cloneSession } = useSessionActions();
  const text = useConfigurableText();
  const confirm = useAction(async () => {
    await cloneSession();
    modal.onClose();
  });

  return (
    <ZudConfirmationModal
      {...modal}
      onGoBack={modal.onClose}
      titleText={text(EConfigurableText.StartNewSessionModalHeader, 'Start New Session')}
      infoText={text(
        EConfigurableText.StartNewSessionModalInfoText,
        'This will create a brand new session without an attached wash',
        'mayBeEmpty',
      )}
      submitActionLoading={confirm.isBusy}
      onConfirm={() => confirm.run()}
    />
  );
}
