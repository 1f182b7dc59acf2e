import { use, useRef, useState } from 'react';
import { useWatch } from 'react-hook-form';
import { EConfigurableText, ELogInResult } from '@/common';
import { AuthContext, ErrorUtility, SignInContext, TEST_IDS, useConfigurableText, useModal } from '@/core';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import {
  FormLayout,
  type FormOperations,
  useSubmit,
  withForm,
  ZudButtonWide,
  ZudFormTextInput,
  ZudHelperText,
  ZudSpacer,
} from '@/ui';
import { AUTOFILL } from './autofill';
import { NewPasswordInput } from './NewPasswordInput';
import { NotYou } from './NotYou';
import { SIGN_IN_OUT_OF_REACH } from './SIGN_IN_OUT_OF_REACH';
import { SignInLayout } from './SignInLayout';
import { useForgotPassword } from './useForgotPassword';
import { useScreenSize } from './useScreenSize';
import { useSignInStyles } from './useSignInStyles';

interface ForgotPasswordFormProps {
  /** In place of the tenant's heading. */
  headerOverride?: string;
  onResetPasswordSuccess?: () => void;
}

/** Takes the mailed code and a new password, and signs the user in with it. */
export const ForgotPasswordForm = withForm({ validationMode: 'onChange' }, ResetForm);

function ResetForm({ headerOverride, onResetPasswordSuccess }: ForgotPasswordFormProps) {
  const { userBeforeAuth } = use(SignInContext);
  const { button, handleInputSubmit } = useSubmit({ submitFormAction: useResetPassword(onResetPasswordSuccess) });
  const { codeResent, resendCode } = useResendCode();
  const { isSmallScreen } = useScreenSize();
  const styles = useSignInStyles();
  const text = useConfigurableText();
  const passcode: string | undefined = useWatch({ name: 'passcode' });

  return (
    <SignInLayout
      showBanner={!isSmallScreen}
      heading={headerOverride || text(EConfigurableText.ForgotPasswordHeader)}
      subheading={text(EConfigurableText.ForgotPasswordSubHeader).replace('[Email]', () => userBeforeAuth?.email ?? '')}
      support={<NeedAssistanceComponent testID={TEST_IDS.ForgotPasswordForm_NeedAssistanceComponent} />}
      testIDs={{
        scrollView: TEST_IDS.ForgotPasswordForm_EkKeyboardAwareScrollView,
        heading: TEST_IDS.ForgotPasswordForm_EkTextBold_ForgotPasswordHeaderDyn,
        subheading: TEST_IDS.ForgotPasswordForm_EkText_ForgotPasswordSubheaderDyn,
      }}
    >
      <FormLayout style={styles.form}>
        <ZudFormTextInput
          {...AUTOFILL.code}
          testID={TEST_IDS.ForgotPasswordForm_FormRowInput_VerificationCodeInput}
          name="passcode"
          label="Enter Verification Code Here"
          placeholder="Enter Authentication code"
          iconLeft={{ name: 'cellphone-lock', color: 'primary' }}
          rules={{ required: true }}
        />
        <NewPasswordInput
          testID={TEST_IDS.ForgotPasswordForm_FormRowPasswordInput_NewPass}
          name="passwordNew"
          label="New Password"
          placeholder="Enter your new password"
          iconLeft={{ name: 'lock', color: 'primary' }}
          disabled={!passcode}
          rulesTestID={TEST_IDS.ForgotPasswordForm_VerificationList_Validator}
          handleInputSubmit={handleInputSubmit}
        />
        <ZudSpacer height={8} />
        <ZudButtonWide
          testID={TEST_IDS.ForgotPasswordForm_FormSubmitButton_UpdatePass}
          label="Change Password"
          size="lg"
          {...button}
        />
        <NotYou
          testID={TEST_IDS.ForgotPasswordForm_NotYou_ResendCode}
          labelText="Did not receive a code?"
          linkText="Resend Code"
          onPress={resendCode}
        />
        {codeResent && <ZudHelperText message="Code resent" />}
      </FormLayout>
    </SignInLayout>
  );
}

interface ResetValues {
  passcode: string;
  passwordNew: string;
}

function useResetPassword(onSuccess?: () => void) {
  const { confirmPassword, logIn } = use(AuthContext);
  const { userBeforeAuth, setSignInResponse } = use(SignInContext);
  const { showError } = useModal();
  const unanswered = useRef<string>(undefined);

  return async ({ passcode, passwordNew }: ResetValues, { reset, setError }: FormOperations<ResetValues>) => {
    if (!userBeforeAuth) return;
    const { email } = userBeforeAuth;
    const isConfirmed = await ErrorUtility.watchError(confirmPassword(email, passcode, passwordNew));
    if (isConfirmed === undefined) {
      unanswered.current = passwordNew;
      return showError(SIGN_IN_OUT_OF_REACH);
    }
    // The code works once. If it did so without an answer, the new password is in force.
    const result =
      (isConfirmed || unanswered.current === passwordNew) && (await ErrorUtility.watchError(logIn(email, passwordNew)));
    if (result && (isConfirmed || result !== ELogInResult.InvalidCredentials)) {
      setSignInResponse(result);
      onSuccess?.();
    } else {
      reset({ passcode: '', passwordNew: '' });
      setError('passcode', { message: 'Confirmation code incorrect' });
    }
  };
}

function useResendCode() {
  const { userBeforeAuth } = use(SignInContext);
  const { handleForgotPassword } = useForgotPassword();
  const [codeResent, setCodeResent] = useState(false);

  const resendCode = async () => {
    if (userBeforeAuth && (await handleForgotPassword(userBeforeAuth.email))) setCodeResent(true);
  };

  return { codeResent, resendCode };
}
