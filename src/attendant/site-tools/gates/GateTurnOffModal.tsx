import { ZudModal, ZudText } from '@/ui';

interface GateTurnOffModalProps {
  visible: boolean;
  setVisible: (visible: boolean) => void;
  onConfirm: () => void;
  gateName: string;
}

export function GateTurnOffModal({ visible, setVisible, onConfirm, gateName }: GateTurnOffModalProps) {
  const close = () => setVisible(false);
  const confirm = () => {
    onConfirm();
    close();
  };

  return (
    <ZudModal
      visible={visible}
      onDismiss={close}
      width="medium"
      padding={4}
      header={{ titleText: `Deactivate ${gateName}`, onClose: close }}
      actionsConfig={{
        actions: [
          { label: 'Cancel', mode: 'secondary-action-outlined', onPress: close },
          { label: 'Confirm', mode: 'principal-action', onPress: confirm },
        ],
      }}
    >
      <ZudText.BodyMd color="text">
        The gate will no longer automatically open or close. Are you sure want to continue?
      </ZudText.BodyMd>
    </ZudModal>
  );
}
