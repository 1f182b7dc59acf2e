import { AttendantPinInputTemplate } from '@/features/attendant-pin/AttendantPinInputTemplate';
import { ForgotPinButtonWithModal } from '@/features/attendant-pin/ForgotPinButtonWithModal';
import { useAttendantPinLogin } from '@/features/attendant-pin/useAttendantPinLogin';
import { useAttendantPinLoginDynamicText } from '@/features/attendant-pin/useAttendantPinLoginDynamicText';
import { withForm, ZudModal, ZudSpacer } from '@/ui';

const USUAL_LENGTH = 6;

interface AttendantSwitchModalProps {
  visible: boolean;
  onClose: () => void;
}

/** Hands the tablet to another staff member. The whole app then starts anew for them. */
export const AttendantSwitchModal = withForm({}, ({ visible, onClose }: AttendantSwitchModalProps) => {
  const { pinLength, loading, signIn } = useAttendantPinLogin();
  const { attendantPinSwitchTitle, attendantPinSwitchSubtitle } = useAttendantPinLoginDynamicText({ pinLength });

  return (
    <ZudModal
      visible={visible}
      onDismiss={onClose}
      width="medium"
      // On a tablet that lies on its side the pad fills the window.
      maxHeight="full"
      padding={4}
      header={{ titleText: attendantPinSwitchTitle, onClose }}
      actionsConfig={{
        actions: [{ label: 'Cancel', mode: 'secondary-action-outlined', disabled: loading, onPress: onClose }],
      }}
    >
      <AttendantPinInputTemplate
        showTitle={false}
        subtitle={attendantPinSwitchSubtitle}
        pinLength={pinLength || USUAL_LENGTH}
        formName="switchPin"
        onSubmit={signIn}
        isVisible={visible}
        resetFormOnVisible
      />
      <ZudSpacer height={16} />
      <ForgotPinButtonWithModal loading={loading} />
    </ZudModal>
  );
});
