import { use } from 'react';
import { EConfigurableText } from '@/common';
import { SignInContext, useConfigurableText, useModal } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useForgotPassword } from '@/features/sign-in/useForgotPassword';
import { EkRichText, EUserSettingsScreens } from '@/ui';

/** A new password takes a mailed code. It is sent once the user agrees. */
export function useConfirmPasswordChange() {
  const { userBeforeAuth } = use(SignInContext);
  const { handleForgotPassword } = useForgotPassword();
  const { confirm } = useModal();
  const text = useConfigurableText();
  const navigation = useRootNavigation();

  const email = userBeforeAuth?.email;
  const message = text(EConfigurableText.UpdatePasswordConfirmationMessage).replace(
    '[UserEmail]',
    () => email ?? 'the email associated with this account',
  );

  return () =>
    confirm({
      headerText: text(EConfigurableText.UpdatePasswordConfirmationHeader, 'Change Password?'),
      message: <EkRichText html={message} />,
      async onConfirm() {
        if (!email || !(await handleForgotPassword(email))) return;
        const screen = EUserSettingsScreens.UpdatePassword;
        navigation.navigate(ERootScreens.UserSettings, { screen, params: undefined });
      },
    });
}
