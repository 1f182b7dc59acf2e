import { ZudActionButton, ZudColoredHeader, ZudContainer, ZudModal } from '@/ui';

interface AttendantWizardPullForwardModalProps {
  visible: boolean;
  setVisible: (visible: boolean) => void;
}

/** Staff show or say this to whoever may drive on. */
export function AttendantWizardPullForwardModal({ visible, setVisible }: AttendantWizardPullForwardModalProps) {
  return (
    <ZudModal
      visible={visible}
      width="medium"
      accessibilityLabel="Thank You!"
      bottomSheetConfig={{ showBottomSheetOnMobile: false }}
      customHeader={
        <ZudColoredHeader backgroundColor="primaryBackground" headerText="Thank You!" bodyText="Please pull forward." />
      }
    >
      <ZudContainer padding={4}>
        <ZudActionButton label="Okay" mode="principal-action" onPress={() => setVisible(false)} />
      </ZudContainer>
    </ZudModal>
  );
}
