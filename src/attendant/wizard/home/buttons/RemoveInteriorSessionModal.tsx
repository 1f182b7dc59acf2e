import { useSessionActions } from '@/attendant/sessions/useSessionActions';
import { EPicklistId } from '@/common';
import { ReasonModal, type SessionActionModalProps } from './ReasonModal';

export default function RemoveInteriorSessionModal(modal: SessionActionModalProps) {
  const { removeInteriorSession } = useSessionActions();
  return (
    <ReasonModal
      {...modal}
      titleText="Remove Interior Session"
      dropdownLabel="Remove Interior Session Reason"
      reasons={EPicklistId.InteriorServiceRemovalReasons}
      confirm={async reasonId => {
        await removeInteriorSession(reasonId);
        modal.onClose();
      }}
    />
  );
}
