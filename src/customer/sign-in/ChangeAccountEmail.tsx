import { use } from 'react';
import { EConfigurableText } from '@/common';
import { EAuthScreen, EChangeEmailResponseType, SignInContext, TEST_IDS, useConfigurableText, useModal } from '@/core';
import { AUTOFILL } from '@/features/sign-in/autofill';
import { DisclaimerInfo } from '@/features/sign-in/DisclaimerInfo';
import { PreNavHeader } from '@/features/sign-in/PreNavHeader';
import { SignInLayout } from '@/features/sign-in/SignInLayout';
import { useSignInStyles } from '@/features/sign-in/useSignInStyles';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import {
  EkFormValidation,
  EkText,
  FormLayout,
  type FormOperations,
  useSubmit,
  withForm,
  ZudButtonWide,
  ZudFormTextInput,
  ZudSpacer,
} from '@/ui';

/** A member found by their phone, and known from the operator's earlier system only, may correct their e-mail. */
export const ChangeAccountEmail = withForm({ validationMode: 'onChange' }, EmailForm);

function EmailForm() {
  const { userBeforeAuth, loading, setAuthScreen } = use(SignInContext);
  const configurableText = useConfigurableText();
  const styles = useSignInStyles();
  const { button, handleInputSubmit } = useSubmit({
    submitFormAction: useChangeEmail(),
    disabled: loading,
    // Most people only confirm what is there.
    checkIsDirty: false,
  });

  return (
    <>
      <PreNavHeader title="Confirm Email" backAction={() => setAuthScreen(EAuthScreen.Lookup)} />
      <SignInLayout
        heading={configurableText(EConfigurableText.ChangeEmailHeader)}
        subheading={configurableText(EConfigurableText.ChangeEmailSubHeader)}
        support={<NeedAssistanceComponent />}
        testIDs={{
          banner: TEST_IDS.ChangeAccountEmail_EkBanner,
          heading: TEST_IDS.ChangeAccountEmail_EkTextBold_ChangeEmailHeaderDyn,
          subheading: TEST_IDS.ChangeAccountEmail_EkText_ChangeEmailSubheaderDyn,
        }}
      >
        <FormLayout style={styles.form}>
          <ZudFormTextInput
            {...AUTOFILL.email}
            name="email"
            label="Email"
            defaultValue={userBeforeAuth?.email}
            iconLeft={{ name: 'email', color: 'primary' }}
            rules={{ required: true, pattern: EkFormValidation.EMAIL_PATTERN }}
            handleInputSubmit={handleInputSubmit}
          />
          <ZudSpacer height={8} />
          <ZudButtonWide label="Continue" {...button} />
          <ZudSpacer height={16} />
          <DisclaimerInfo testID={TEST_IDS.ChangeAccountEmail_DisclaimerInfo}>
            <EkText>You must have access to this email account to continue using the app.</EkText>
          </DisclaimerInfo>
        </FormLayout>
      </SignInLayout>
    </>
  );
}

interface EmailValues {
  email: string;
}

function useChangeEmail() {
  const { userBeforeAuth, updateUserEmail, setPhoneNumber, setAuthScreen } = use(SignInContext);
  const { showError } = useModal();

  const goOn = () => {
    // With the number held, whoever is found would be asked for their e-mail again.
    setPhoneNumber('');
    setAuthScreen(EAuthScreen.UserNeedsAuth);
  };

  return async ({ email }: EmailValues, { setError }: FormOperations<EmailValues>) => {
    const newEmail = normalize(email);
    const migrationId = userBeforeAuth?.migrationId;
    if (!migrationId || newEmail === normalize(userBeforeAuth.email)) return goOn();

    const result = await updateUserEmail({ _migrationId: migrationId, newEmail });
    if (result === EChangeEmailResponseType.Success) goOn();
    if (result === EChangeEmailResponseType.Error) {
      showError('We were unable to change your email. Please try again or contact support.');
    }
    if (result === EChangeEmailResponseType.Duplicate) {
      setError('email', { message: 'An account with this email already exists' });
    }
  };
}

function normalize(email: string) {
  return email.trim().toLowerCase();
}
