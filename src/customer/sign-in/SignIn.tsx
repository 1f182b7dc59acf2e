import { use } from 'react';
import { Pressable } from 'react-native';
import { EConfigurableText, ELogInResult, EUserStatusType } from '@/common';
import {
  EAuthScreen,
  SignInContext,
  TEST_IDS,
  useAnonymousUserApi,
  useBrandingContext,
  useConfigurableText,
  useModal,
  useMountedRef,
  useZudTheme,
} from '@/core';
import { AUTOFILL } from '@/features/sign-in/autofill';
import { NotYou } from '@/features/sign-in/NotYou';
import { PreNavHeader } from '@/features/sign-in/PreNavHeader';
import { SignInLayout } from '@/features/sign-in/SignInLayout';
import { useForgotPassword } from '@/features/sign-in/useForgotPassword';
import { useSignInStyles } from '@/features/sign-in/useSignInStyles';
import { NeedAssistanceMenu } from '@/features/support/NeedAssistanceMenu';
import {
  EkText,
  FormLayout,
  type FormOperations,
  useOneAtATime,
  useSubmit,
  withForm,
  ZudButtonWide,
  ZudFormPasswordInput,
  ZudSpacer,
} from '@/ui';
import { AdditionalLoginOptionButtons } from './AdditionalLoginOptionButtons';
import { useLogIn } from './useLogIn';

/** Asks someone whom the platform knows for their password. */
export const SignIn = withForm({ validationMode: 'onChange' }, SignInForm);

function SignInForm() {
  const { userBeforeAuth, setAuthScreen } = use(SignInContext);
  const { info } = useBrandingContext();
  const configurableText = useConfigurableText();
  const styles = useSignInStyles();
  const { isBusy, button, handleInputSubmit } = useSubmit({ submitFormAction: useSignIn() });
  const changeAccount = () => setAuthScreen(EAuthScreen.Lookup);

  return (
    <>
      <PreNavHeader testID={TEST_IDS.SignIn_PreNavHeader} title="Sign In" backAction={changeAccount} />
      <SignInLayout
        heading={configurableText(EConfigurableText.SignInHeader)}
        subheading={configurableText(EConfigurableText.SignInSubHeader).replace(
          '[BusinessName]',
          () => info?.name ?? '',
        )}
        email={userBeforeAuth?.email}
        support={<NeedAssistanceMenu testID={TEST_IDS.SignIn_NeedAssistanceComponent} />}
        testIDs={{
          scrollView: TEST_IDS.SignIn_EkKeyboardAwareScrollView,
          banner: TEST_IDS.SignIn_EkBanner_SignInHeader,
          subheading: TEST_IDS.SignIn_EkText_DynSignInSubHeader,
          email: TEST_IDS.SignIn_EkTextBold_UserEmail,
        }}
      >
        <FormLayout style={styles.form}>
          <ZudFormPasswordInput
            {...AUTOFILL.password}
            testID={TEST_IDS.SignIn_PasswordInput}
            name="password"
            label="Password"
            placeholder="Enter your password"
            rules={{ required: true }}
            handleInputSubmit={handleInputSubmit}
          />
          {hasTemporaryPassword(userBeforeAuth) ? (
            <EkText.Bold testID={TEST_IDS.SignIn_EkTextBold_TempPassWasSet} style={styles.tempPasswordText}>
              {TEMPORARY_PASSWORD_WAS_SET}
            </EkText.Bold>
          ) : (
            <ForgotPasswordLink disabled={isBusy} />
          )}
          <ZudSpacer height={8} />
          <ZudButtonWide testID={TEST_IDS.SignIn_FormSubmit} label="Sign In" {...button} />
          <NotYou
            testID={TEST_IDS.SignIn_NotYou}
            labelText="Not you?"
            linkText="Change Account"
            onPress={changeAccount}
          />
          <AdditionalLoginOptionButtons loading={isBusy} />
        </FormLayout>
      </SignInLayout>
    </>
  );
}

interface SignInValues {
  password: string;
}

function useSignIn() {
  const { userBeforeAuth } = use(SignInContext);
  const migrate = useMigrateSignIn();
  const logIn = useLogIn();

  return async ({ password }: SignInValues, { reset, setError }: FormOperations<SignInValues>) => {
    if (!userBeforeAuth?.email) return;
    const { email, hasAuthId } = userBeforeAuth;

    const canSignIn = hasAuthId || (await migrate('with-password', { email, password }));
    if (canSignIn === undefined) return;
    const result = canSignIn ? await logIn({ email, password }) : ELogInResult.InvalidCredentials;

    if (result === ELogInResult.InvalidCredentials) {
      const message = ['Username or password incorrect'];
      if (hasTemporaryPassword(userBeforeAuth)) message.push(TEMPORARY_PASSWORD_WAS_SET);
      reset({ password: '' });
      setError('password', { message: message.join('. ') });
    }
  };
}

function ForgotPasswordLink({ disabled }: { disabled: boolean }) {
  const { colors } = useZudTheme();
  const styles = useSignInStyles();
  const { isBusy, run } = useOneAtATime();
  const requestReset = useRequestReset();

  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled || isBusy}
      hitSlop={12}
      onPress={() => run(requestReset)}
      style={({ pressed }) => [styles.forgotPassword, { opacity: pressed || isBusy ? 0.5 : 1 }]}
    >
      <EkText.Bold testID={TEST_IDS.SignIn_EkTextBold_ForgotPass} style={{ color: colors.primary }}>
        Forgot Your Password?
      </EkText.Bold>
    </Pressable>
  );
}

function useRequestReset() {
  const { userBeforeAuth, setAuthScreen, setSignInResponse } = use(SignInContext);
  const migrate = useMigrateSignIn();
  const { handleForgotPassword } = useForgotPassword();
  const mounted = useMountedRef();

  return async () => {
    if (!userBeforeAuth?.email) return;
    const { email, hasAuthId } = userBeforeAuth;

    const canSignIn = hasAuthId || (await migrate('without-password', { email }));
    // Whoever has left the screen meanwhile may be looking up someone else.
    if (!mounted.current) return;
    if (canSignIn === false) setSignInResponse(ELogInResult.UnknownError);
    if (canSignIn && (await handleForgotPassword(email)) && mounted.current) setAuthScreen(EAuthScreen.ForgotPassword);
  };
}

/**
 * Moves a member of the operator's earlier system to the sign-in service. Tells whether that was granted, or nothing
 * when the server could not be asked.
 */
function useMigrateSignIn() {
  const { post } = useAnonymousUserApi();
  const { userBeforeAuth, setUserBeforeAuth } = use(SignInContext);
  const { showError } = useModal();
  const mounted = useMountedRef();

  const migrate = async (way: 'with-password' | 'without-password', body: { email: string; password?: string }) => {
    const answer = await post<{ success: boolean }>(`migrate-user-${way}`, body);
    const isMoved = answer?.success === true;
    // At the next try the user has been moved already, and the server would refuse.
    if (isMoved && userBeforeAuth && mounted.current) setUserBeforeAuth({ ...userBeforeAuth, hasAuthId: true });
    return isMoved;
  };

  return (...migration: Parameters<typeof migrate>) =>
    migrate(...migration).catch(() => {
      showError('We were unable to sign you in. Please try again.');
      return undefined;
    });
}

const TEMPORARY_PASSWORD_WAS_SET = 'A Temporary Password has been set for you by Customer Service.';

function hasTemporaryPassword(user?: { userAuthStatus?: EUserStatusType | null }) {
  return user?.userAuthStatus === EUserStatusType.FORCE_CHANGE_PASSWORD;
}
