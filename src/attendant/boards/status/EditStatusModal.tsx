import type { PropsWithChildren } from 'react';
import { ZudModal } from '@/ui';

type EditStatusModalProps = PropsWithChildren<{
  visible: boolean;
  onClose: () => void;
  /** Whether it asks which of two cars stands at the gate. */
  showMultipleVehiclesAtGateWarning: boolean;
  statusChangeLoading: boolean;
  onPressConfirm: () => unknown;
}>;

/** The frame in which staff correct where a car stands. */
export function EditStatusModal({
  visible,
  onClose,
  showMultipleVehiclesAtGateWarning,
  statusChangeLoading,
  onPressConfirm,
  children,
}: EditStatusModalProps) {
  return (
    <ZudModal
      visible={visible}
      width="large"
      header={showMultipleVehiclesAtGateWarning ? undefined : { titleText: 'Vehicle Status', onClose }}
      onDismiss={onClose}
      accessibilityLabel="Vehicle Status"
      padding={4}
      gap={4}
      actionsConfig={{
        actions: [
          { label: 'Cancel', mode: 'secondary-action-outlined', disabled: statusChangeLoading, onPress: onClose },
          {
            label: 'Confirm',
            mode: 'principal-action',
            loading: statusChangeLoading,
            submitButtonConfig: {
              checkIsDirty: false,
              disabled: statusChangeLoading,
              submitFormAction: onPressConfirm,
            },
          },
        ],
      }}
    >
      {children}
    </ZudModal>
  );
}
