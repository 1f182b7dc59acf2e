import { ZudSpacer } from '@/ui/layout/ZudSpacer';
import { ZudText } from '@/ui/text/ZudText';
import { ZudModal } from './ZudModal';

type ZudModalConfirmCancelProps = {
  visible: boolean;
  titleText?: string;
  infoText?: string;
  confirmAction: () => unknown;
  onClose: () => void;
};

export function ZudModalConfirmCancel({
  visible,
  titleText,
  infoText,
  confirmAction,
  onClose,
}: ZudModalConfirmCancelProps) {
  return (
    <ZudModal
      visible={visible}
      width="large"
      header={{ titleText, onClose }}
      onDismiss={onClose}
      padding={4}
      actionsConfig={{
        actions: [
          { label: 'Confirm', mode: 'principal-action', onPress: confirmAction },
          { label: 'Cancel', mode: 'secondary-action-outlined', onPress: onClose },
        ],
      }}
    >
      <ZudText.P_Old color="info" align="center">
        {infoText}
      </ZudText.P_Old>
      <ZudSpacer height={24} />
    </ZudModal>
  );
}
