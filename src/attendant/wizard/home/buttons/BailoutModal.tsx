import { useSessionActions } from '@/attendant/sessions/useSessionActions';
import { EPicklistId } from '@/common';
import { ReasonModal, type SessionActionModalProps } from './ReasonModal';

export default function BailoutModal(modal: SessionActionModalProps) {
  const { bailout } = useSessionActions();
  return (
    <ReasonModal
      {...modal}
      titleText="Vehicle Bail Out"
      dropdownLabel="Bail Out Reason"
      reasons={EPicklistId.BailOutReasons}
      confirm={async reasonId => {
        await bailout(reasonId);
        modal.onClose();
      }}
    />
  );
}
