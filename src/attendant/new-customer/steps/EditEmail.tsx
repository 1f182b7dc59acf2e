import { useWatch } from 'react-hook-form';
import type { CreateCustomerConfig } from '@/attendant/new-customer/CreateCustomerConfig';
import { EmailDomainButtons } from '@/attendant/new-customer/email/EmailDomainButtons';
import { EMAIL_DOMAINS } from '@/attendant/new-customer/email/emailDomains';
import { LookUpUser } from '@/attendant/new-customer/email/LookUpUser';
import { useValidateEmail } from '@/attendant/new-customer/email/useValidateEmail';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { AttendantWizardLayoutWithAvoidingView } from '@/attendant/wizard/layout/AttendantWizardLayout';
import { useConfigurableText } from '@/core';
import {
  EkFormValidation,
  useSubmit,
  withForm,
  ZudButton,
  ZudButtonWide,
  ZudContainer,
  ZudFormTextInput,
  ZudTabletSpacingContainer,
  ZudText,
} from '@/ui';
import { ECreateCustomerView } from './ECreateCustomerView';
import { ViewCustomerInfoCard } from './ViewCustomerInfoCard';

interface EditEmailProps {
  config: CreateCustomerConfig['editEmail'];
  setCurrentView: (view: ECreateCustomerView) => void;
}

/** Takes the e-mail address, which no account may have yet. With it the customer is made. */
export const EditEmail = withForm({}, ({ config, setCurrentView }: EditEmailProps) => {
  const { buttonKey, onComplete, onSkip, ...texts } = config;
  const { customerInfo } = useAttendantWizardContext();
  const text = useConfigurableText();
  const email: string = useWatch({ name: 'email' }) ?? '';
  const check = useValidateEmail(email);

  const submit = useSubmit<{ email: string }>({
    checkIsDirty: false,
    disabled: !check.isFree,
    submitFormAction(values) {
      if (!customerInfo.phoneNumber) throw new Error('Phone number is required before continuing');
      return onComplete({ ...customerInfo, email: values.email.trim() });
    },
  });

  return (
    <AttendantWizardLayoutWithAvoidingView
      {...texts}
      footerContent={
        <ZudContainer fullWidth gap={2}>
          <ZudButtonWide
            {...submit.button}
            buttonType="filled"
            colorType="accent"
            label={text(buttonKey, 'Confirmed')}
          />
          {onSkip && <ZudButton buttonType="text" fullWidth label="Skip" disabled={submit.isBusy} onPress={onSkip} />}
        </ZudContainer>
      }
    >
      <ZudTabletSpacingContainer padding={4} gap={4}>
        <ViewCustomerInfoCard
          customerInfo={customerInfo}
          editConfig={{
            onEditPress: () => setCurrentView(ECreateCustomerView.EditCustomerInfo),
            disable: submit.isBusy,
          }}
        />
        <ZudFormTextInput
          name="email"
          label="Email"
          placeholder="Email"
          keyboardType="email-address"
          autoCapitalize="none"
          iconLeft={{ name: 'email-outline' }}
          defaultValue={customerInfo.email}
          rules={{
            required: 'Email is required before continuing',
            pattern: { ...EkFormValidation.EMAIL_PATTERN, message: 'Email is not valid.' },
          }}
          handleInputSubmit={submit.handleInputSubmit}
        />
        {check.isTaken && (
          <ZudText.BodySm color="error" role="alert">
            {'Email is associated with an existing account.\u00a0'}
            <LookUpUser email={email} />
          </ZudText.BodySm>
        )}
        {check.isUnchecked && <UncheckedEmail onPress={check.checkAgain} />}
        <EmailDomainButtons domains={EMAIL_DOMAINS} />
      </ZudTabletSpacingContainer>
    </AttendantWizardLayoutWithAvoidingView>
  );
});

function UncheckedEmail({ onPress }: { onPress: () => void }) {
  return (
    <ZudText.BodySm color="error" role="alert">
      We could not check this email.
      <ZudText.BodySm fontWeight="bold" color="error" role="link" onPress={onPress}>
        {'\u00a0Try again'}
      </ZudText.BodySm>
    </ZudText.BodySm>
  );
}
