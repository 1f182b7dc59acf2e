import { EConfigurableText } from '@/common';
import {
  useAppModeContext,
  useConfigurableText,
  useIsAttendant,
  useIsSiteLead,
  useModal,
  useUserImpersonation,
} from '@/core';

/** Staff who are about to change their own account are asked whether they don't mean a customer's. */
export function useAttendantModePersonalAccountWarning() {
  const isAttendant = useIsAttendant();
  const isSiteLead = useIsSiteLead();
  const { impersonatingUserId } = useUserImpersonation();
  const { enterAttendantMode } = useAppModeContext();
  const { confirm } = useModal();
  const text = useConfigurableText();

  return (onConfirm: () => unknown) => {
    if (impersonatingUserId || !(isAttendant || isSiteLead)) {
      onConfirm();
      return;
    }
    const headerText = text(EConfigurableText.AttendantPersonalAccountWarningHeader);
    confirm({
      headerText,
      message: text(
        EConfigurableText.AttendantPersonalAccountWarning,
        'This changes your own account, not that of a customer.',
        headerText && 'mayBeEmpty',
      ),
      confirmText: 'Continue as yourself',
      onConfirm,
      denyText: `Go to ${text(EConfigurableText.AttendantModeName, 'Attendant Mode')}`,
      onDeny: enterAttendantMode,
      showCancel: false,
      showCloseIcon: true,
    });
  };
}
