import { useSessionActions } from '@/attendant/sessions/useSessionActions';
import { EPicklistId } from '@/common';
import { ReasonModal, type SessionActionModalProps } from './ReasonModal';

/** The dialog stays open where the wash couldn't be granted. */
export default function RewashModal({
  onRewash,
  ...modal
}: SessionActionModalProps & {
  /** The car may drive in again. */
  onRewash?: () => void;
}) {
  const { rewash } = useSessionActions();
  return (
    <ReasonModal
      {...modal}
      titleText="Rewash"
      infoText="This will allow the customer to freely receive another wash with no charge"
      dropdownLabel="Rewash Reason"
      reasons={EPicklistId.ReissuedCodeReasons}
      confirm={async reasonId => {
        if (!(await rewash(reasonId))) return;
        modal.onClose();
        onRewash?.();
      }}
    />
  );
}
