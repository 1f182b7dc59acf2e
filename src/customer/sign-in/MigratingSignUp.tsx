import { use } from 'react';
import { EConfigurableText } from '@/common';
import { EAuthScreen, ESignUpResult, SignInContext, TEST_IDS, useBrandingContext, useConfigurableText } from '@/core';
import { NewPasswordInput } from '@/features/sign-in/NewPasswordInput';
import { NotYou } from '@/features/sign-in/NotYou';
import { PreNavHeader } from '@/features/sign-in/PreNavHeader';
import { SignInLayout } from '@/features/sign-in/SignInLayout';
import { useSignInStyles } from '@/features/sign-in/useSignInStyles';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import { FormLayout, type FormOperations, useSubmit, withForm, ZudButtonWide, ZudSpacer } from '@/ui';
import { useSignUp } from './useSignUp';

/** A member whom the platform knows from elsewhere chooses a password. */
export const MigratingSignUp = withForm({ validationMode: 'onChange' }, FirstPasswordForm);

function FirstPasswordForm() {
  const { userBeforeAuth, setAuthScreen } = use(SignInContext);
  const { info } = useBrandingContext();
  const configurableText = useConfigurableText();
  const styles = useSignInStyles();
  const { button, handleInputSubmit } = useSubmit({ submitFormAction: useCreateSignIn() });
  const changeAccount = () => setAuthScreen(EAuthScreen.Lookup);

  return (
    <>
      <PreNavHeader title="Create New Password" backAction={changeAccount} />
      <SignInLayout
        heading={configurableText(EConfigurableText.MigratingUserHeader).replace(
          '[BusinessName]',
          () => info?.name ?? '',
        )}
        subheading={configurableText(EConfigurableText.MigratingUserSubHeader)}
        email={userBeforeAuth?.email}
        support={<NeedAssistanceComponent />}
        testIDs={{
          banner: TEST_IDS.MigratingSignUp_EkBanner,
          heading: TEST_IDS.MigratingSignUp_EkTextBold_WelcomeDyn,
          subheading: TEST_IDS.MigratingSignUp_EkText_MigratingSubHeaderDyn,
          email: TEST_IDS.MigratingSignUp_EkTextBold_Email,
        }}
      >
        <FormLayout style={styles.form}>
          <NewPasswordInput
            name="password"
            label="Password"
            placeholder="Enter your new password"
            allowOuterBlanks
            handleInputSubmit={handleInputSubmit}
          />
          <ZudSpacer height={8} />
          <ZudButtonWide label="Continue" {...button} />
          <NotYou labelText="Not you?" linkText="Change Account" onPress={changeAccount} />
        </FormLayout>
      </SignInLayout>
    </>
  );
}

interface FirstPasswordValues {
  password: string;
}

function useCreateSignIn() {
  const { userBeforeAuth } = use(SignInContext);
  const signUp = useSignUp();

  return async ({ password }: FirstPasswordValues, { reset, setError }: FormOperations<FirstPasswordValues>) => {
    if (!userBeforeAuth?.email) return;
    const result = await signUp({ email: userBeforeAuth.email, password });
    if (result === ESignUpResult.UsernameAlreadyExists) {
      reset({ password: '' });
      setError('password', { message: 'Username already exists' });
    }
  };
}
