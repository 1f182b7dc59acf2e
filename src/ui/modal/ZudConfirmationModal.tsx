import { ZudActionButton } from '@/ui/buttons/ZudActionButton';
import { ZudSpacer } from '@/ui/layout/ZudSpacer';
import { ModalInfoText } from './ModalInfoText';
import { ZudModal } from './ZudModal';

type ZudConfirmationModalProps = {
  visible: boolean;
  titleText?: string;
  infoText?: string;
  onConfirm: () => unknown;
  onClose: () => void;
  onGoBack?: () => void;
  submitActionLoading?: boolean;
};

export function ZudConfirmationModal({
  visible,
  titleText,
  infoText,
  onConfirm,
  onClose,
  onGoBack,
  submitActionLoading,
}: ZudConfirmationModalProps) {
  return (
    <ZudModal visible={visible} width="medium" header={{ titleText, onClose, onGoBack }} padding={6}>
      <ModalInfoText text={infoText} />
      <ZudSpacer height={20} />
      <ZudActionButton label="Confirm" mode="principal-action" disabled={submitActionLoading} onPress={onConfirm} />
      <ZudSpacer height={16} />
      <ZudActionButton
        label="Cancel"
        mode="secondary-action-outlined"
        disabled={submitActionLoading}
        onPress={onClose}
      />
    </ZudModal>
  );
}
