import { use } from 'react';
import { EConfigurableText, ELogInResult } from '@/common';
import { AuthContext, EAuthScreen, ErrorUtility, SignInContext, TEST_IDS, useConfigurableText, useModal } from '@/core';
import { AUTOFILL } from '@/features/sign-in/autofill';
import { NotYou } from '@/features/sign-in/NotYou';
import { PreNavHeader } from '@/features/sign-in/PreNavHeader';
import { SIGN_IN_OUT_OF_REACH } from '@/features/sign-in/SIGN_IN_OUT_OF_REACH';
import { SignInLayout } from '@/features/sign-in/SignInLayout';
import { useSignInStyles } from '@/features/sign-in/useSignInStyles';
import { NeedAssistanceMenu } from '@/features/support/NeedAssistanceMenu';
import { FormLayout, type FormOperations, useSubmit, withForm, ZudButtonWide, ZudFormTextInput, ZudSpacer } from '@/ui';
import { useLogIn } from './useLogIn';

/** Takes the code that was mailed after a sign-up, and signs in. */
export const VerifyEmail = withForm({ validationMode: 'onChange' }, CodeForm);

function CodeForm() {
  const { logInCredentials, setAuthScreen } = use(SignInContext);
  const configurableText = useConfigurableText();
  const styles = useSignInStyles();
  const { button, handleInputSubmit } = useSubmit({ submitFormAction: useConfirm() });
  const resend = useResendEmail();

  return (
    <>
      <PreNavHeader title="Confirm Email" backAction={() => setAuthScreen(EAuthScreen.Lookup)} />
      <SignInLayout
        heading={configurableText(EConfigurableText.VerifyEmailHeader)}
        subheading={configurableText(EConfigurableText.VerifyEmailSubHeader).replace(
          '[Email]',
          () => logInCredentials?.email ?? '',
        )}
        support={<NeedAssistanceMenu />}
        testIDs={{
          banner: TEST_IDS.VerifyEmail_EkBanner,
          heading: TEST_IDS.VerifyEmail_EkTextBold_VerifyEmailHeaderDyn,
          subheading: TEST_IDS.VerifyEmail_EkText_VerifyEmailSubheaderDyn,
        }}
      >
        <FormLayout style={styles.form}>
          <ZudFormTextInput
            {...AUTOFILL.code}
            name="code"
            label="Verification code"
            placeholder="Enter your confirmation code"
            iconLeft={{ name: 'cellphone-lock', color: 'primary' }}
            rules={{ required: true }}
            handleInputSubmit={handleInputSubmit}
          />
          <ZudSpacer height={8} />
          <ZudButtonWide label="Confirm" {...button} />
          <NotYou labelText="Did not receive an email?" linkText="Resend Email" onPress={resend} />
        </FormLayout>
      </SignInLayout>
    </>
  );
}

interface CodeValues {
  code: string;
}

function useConfirm() {
  const { confirmUser } = use(AuthContext);
  const { logInCredentials, setAuthScreen } = use(SignInContext);
  const { showError } = useModal();
  const logIn = useLogIn();

  return async ({ code }: CodeValues, { reset, setError }: FormOperations<CodeValues>) => {
    if (!logInCredentials) return;
    const isConfirmed = await ErrorUtility.watchError(confirmUser(logInCredentials.email, code));
    if (isConfirmed === undefined) return showError(SIGN_IN_OUT_OF_REACH);
    if (!isConfirmed) {
      reset({ code: '' });
      setError('code', { message: 'Invalid code' });
      return;
    }
    const result = await logIn(logInCredentials);
    if (result === ELogInResult.InvalidCredentials) setAuthScreen(EAuthScreen.ReturningUser);
  };
}

function useResendEmail() {
  const { resendConfirmation } = use(AuthContext);
  const { logInCredentials } = use(SignInContext);
  const { actionComplete, close, showError } = useModal();

  return async () => {
    if (!logInCredentials) return;
    try {
      await resendConfirmation(logInCredentials.email);
      actionComplete({ successTextTitle: 'Email Resent', successTextButton: 'Ok', successAction: close });
    } catch {
      showError('We were unable to send the email. Please try again.');
    }
  };
}
