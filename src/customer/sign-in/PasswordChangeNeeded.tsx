import { use } from 'react';
import { EConfigurableText, ELogInResult } from '@/common';
import { EAuthScreen, SignInContext, TEST_IDS, useConfigurableText, useModal } from '@/core';
import { NewPasswordInput } from '@/features/sign-in/NewPasswordInput';
import { PreNavHeader } from '@/features/sign-in/PreNavHeader';
import { SignInLayout } from '@/features/sign-in/SignInLayout';
import { useSignInStyles } from '@/features/sign-in/useSignInStyles';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import { FormLayout, useSubmit, withForm, ZudButtonWide, ZudSpacer } from '@/ui';
import { useLogIn } from './useLogIn';

/** Someone signed in with a temporary password chooses their own. */
export const PasswordChangeNeeded = withForm({ validationMode: 'onChange' }, NewPasswordForm);

function NewPasswordForm() {
  const { logInCredentials, setAuthScreen } = use(SignInContext);
  const configurableText = useConfigurableText();
  const styles = useSignInStyles();
  const { button, handleInputSubmit } = useSubmit({ submitFormAction: useChangePassword() });

  return (
    <>
      <PreNavHeader title="Update Password" backAction={() => setAuthScreen(EAuthScreen.Lookup)} />
      <SignInLayout
        heading={configurableText(EConfigurableText.PasswordChangeNeededHeader)}
        subheading={configurableText(EConfigurableText.PasswordChangeNeededSubHeader)}
        email={logInCredentials?.email}
        support={<NeedAssistanceComponent />}
        testIDs={{
          banner: TEST_IDS.PasswordChangeNeeded_EkBanner,
          heading: TEST_IDS.PasswordChangeNeeded_EkTextBold_PwChangeHeaderDyn,
          subheading: TEST_IDS.PasswordChangeNeeded_EkText_PwChangeSubHeaderDyn,
          email: TEST_IDS.PasswordChangeNeeded_EkTextBold_Email,
        }}
      >
        <FormLayout style={styles.form}>
          <NewPasswordInput
            name="newPassword"
            label="Password"
            placeholder="Enter new password"
            allowOuterBlanks
            handleInputSubmit={handleInputSubmit}
          />
          <ZudSpacer height={8} />
          <ZudButtonWide label="Update Password" {...button} />
        </FormLayout>
      </SignInLayout>
    </>
  );
}

function useChangePassword() {
  const { logInCredentials, setAuthScreen } = use(SignInContext);
  const { showError } = useModal();
  const logIn = useLogIn();

  return async ({ newPassword }: { newPassword: string }) => {
    if (!logInCredentials) return;
    if ((await logIn(logInCredentials, newPassword)) === ELogInResult.InvalidCredentials) {
      showError('');
      setAuthScreen(EAuthScreen.Lookup);
    }
  };
}
