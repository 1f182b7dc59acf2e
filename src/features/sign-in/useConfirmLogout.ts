import { use } from 'react';
import { EConfigurableText } from '@/common';
import { AuthContext, useConfigurableText, useModal } from '@/core';

export function useConfirmLogout() {
  const { logOut } = use(AuthContext);
  const { confirm } = useModal();
  const text = useConfigurableText();
  const message = text(EConfigurableText.LogoutConfirmationModalBody);

  return () =>
    confirm({
      headerText: text(EConfigurableText.LogoutConfirmationModalHeader, 'Log out?', message && 'mayBeEmpty'),
      message,
      onConfirm: logOut,
    });
}
