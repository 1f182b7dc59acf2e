import { use } from 'react';
import { EConfigurableText } from '@/common';
import { EAuthScreen, ESignUpResult, SignInContext, TEST_IDS, useBrandingContext, useConfigurableText } from '@/core';
import { AUTOFILL } from '@/features/sign-in/autofill';
import { NewPasswordInput } from '@/features/sign-in/NewPasswordInput';
import { NotYou } from '@/features/sign-in/NotYou';
import { PreNavHeader } from '@/features/sign-in/PreNavHeader';
import { SignInLayout } from '@/features/sign-in/SignInLayout';
import { useSignInStyles } from '@/features/sign-in/useSignInStyles';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import {
  EkFormValidation,
  FormLayout,
  type FormOperations,
  useSubmit,
  withForm,
  ZudButtonWide,
  ZudFormTextInput,
  ZudSpacer,
} from '@/ui';
import { useSignUp } from './useSignUp';

/** Someone whom nobody knows yet chooses an e-mail and a password. */
export const NewUserSignUp = withForm({ validationMode: 'onChange' }, SignUpForm);

function SignUpForm() {
  const { userBeforeAuth, setAuthScreen } = use(SignInContext);
  const { info } = useBrandingContext();
  const configurableText = useConfigurableText();
  const styles = useSignInStyles();
  const { button, handleInputSubmit } = useSubmit({ submitFormAction: useCreateAccount() });
  const searchAgain = () => setAuthScreen(EAuthScreen.Lookup);

  return (
    <>
      <PreNavHeader testID={TEST_IDS.NewUserSignUp_PreNavHeader} title="Create New Account" backAction={searchAgain} />
      <SignInLayout
        heading={configurableText(EConfigurableText.NewUserHeader).replace('[BusinessName]', () => info?.name ?? '')}
        subheading={configurableText(EConfigurableText.NewUserSubHeader)}
        support={<NeedAssistanceComponent testID={TEST_IDS.NewUserSignUp_NeedAssistanceComponent} />}
        testIDs={{
          scrollView: TEST_IDS.NewUserSignUp_EkKeyboardAwareScrollView,
          banner: TEST_IDS.NewUserSignUp_EkBanner,
          heading: TEST_IDS.NewUserSignUp_EkTextBold_DynWelcomeTxt,
          subheading: TEST_IDS.NewUserSignUp_EkText_NewUserSubheaderTxt,
        }}
      >
        <FormLayout style={styles.form}>
          <ZudFormTextInput
            {...AUTOFILL.email}
            testID={TEST_IDS.NewUserSignUp_FormRowInput_Email}
            name="email"
            label="Email"
            placeholder="Email"
            defaultValue={userBeforeAuth?.email}
            iconLeft={{ name: 'email', color: 'primary' }}
            rules={{ required: true, pattern: EkFormValidation.EMAIL_PATTERN }}
          />
          <NewPasswordInput
            testID={TEST_IDS.NewUserSignUp_FormRowInput_PasswordInput}
            name="password"
            label="Password"
            placeholder="Create a new password"
            rulesTestID={TEST_IDS.NewUserSignUp_VerificationList}
            iconLeft={{ name: 'lock', color: 'primary' }}
            handleInputSubmit={handleInputSubmit}
          />
          <ZudSpacer height={8} />
          <ZudButtonWide testID={TEST_IDS.NewUserSignUp_FormSubmitButton_SignUp} label="Sign Up" {...button} />
          <NotYou
            testID={TEST_IDS.NewUserSignUp_NotYou}
            labelText="Existing user?"
            linkText="Search Again"
            onPress={searchAgain}
          />
        </FormLayout>
      </SignInLayout>
    </>
  );
}

interface SignUpValues {
  email: string;
  password: string;
}

function useCreateAccount() {
  const signUp = useSignUp();

  return async (values: SignUpValues, { reset, setError }: FormOperations<SignUpValues>) => {
    const result = await signUp(values);
    if (result === ESignUpResult.UsernameAlreadyExists) {
      reset({ email: '', password: '' });
      setError('email', { message: 'Username already exists' });
    }
  };
}
