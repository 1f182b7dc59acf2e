import type { PropsWithChildren } from 'react';
import { useGetDeviceType, ZudActionButton, ZudModal, ZudWideFormSubmitButton } from '@/ui';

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
  const { isMobile } = useGetDeviceType();

  return (
    <ZudModal
      visible={visible}
      width="large"
      minHeight={showMultipleVehiclesAtGateWarning && isMobile ? 'extra-large' : undefined}
      header={showMultipleVehiclesAtGateWarning ? undefined : { titleText: 'Vehicle Status', onClose }}
      onDismiss={onClose}
      accessibilityLabel="Vehicle Status"
      padding={4}
      gap={4}
    >
      {children}
      <ZudWideFormSubmitButton
        label="Confirm"
        buttonType="filled"
        colorType="accent"
        checkIsDirty={false}
        disabled={statusChangeLoading}
        loading={statusChangeLoading}
        submitFormAction={onPressConfirm}
      />
      <ZudActionButton
        label="Cancel"
        mode="secondary-action-outlined"
        disabled={statusChangeLoading}
        onPress={onClose}
      />
    </ZudModal>
  );
}
