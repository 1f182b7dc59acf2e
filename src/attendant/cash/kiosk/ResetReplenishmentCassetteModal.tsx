import { ZudModal, ZudText } from '@/ui';
import type { KioskDialogProps } from './KioskDialogProps';

interface ResetReplenishmentCassetteModalProps extends Omit<KioskDialogProps, 'kiosk'> {
  onConfirm: () => void;
}

export function ResetReplenishmentCassetteModal({ loading, onClose, onConfirm }: ResetReplenishmentCassetteModalProps) {
  const close = loading ? undefined : onClose;
  return (
    <ZudModal
      visible
      width="medium"
      padding={4}
      header={{ titleText: 'Reset Replenishment Cassette', onClose: close }}
      onDismiss={close}
      actionsConfig={{
        flexDirection: 'column',
        actions: [
          { label: 'Confirm', mode: 'principal-action', loading, disabled: loading, onPress: onConfirm },
          { label: 'Cancel', mode: 'secondary-action-outlined', disabled: loading, onPress: onClose },
        ],
      }}
    >
      <ZudText.BodyMd color="text">
        Please ensure the replenishment cassette is empty before resetting. Are you sure you want to reset the
        replenishment cassette to $0?
      </ZudText.BodyMd>
    </ZudModal>
  );
}
