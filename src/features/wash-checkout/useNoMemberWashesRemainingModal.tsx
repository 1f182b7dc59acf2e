import { EConfigurableText } from '@/common';
import { useConfigurableText, useModal } from '@/core';
import { RwModalIcon } from './RwModalIcon';

/** For members who have used up their washes. */
export function useNoMemberWashesRemainingModal() {
  const { confirm } = useModal();
  const text = useConfigurableText();

  return () =>
    confirm({
      content: <RwModalIcon name="alert" />,
      message: text(EConfigurableText.RemoteWashNoMemberWashesRemaining, 'This wash was used already.'),
      showCancel: false,
      showCloseIcon: true,
      confirmText: 'Close',
      onConfirm() {},
    });
}
