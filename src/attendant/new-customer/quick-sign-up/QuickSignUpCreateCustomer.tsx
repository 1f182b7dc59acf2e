import { useState } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { EmailDomainButtons } from '@/attendant/new-customer/email/EmailDomainButtons';
import { QUICK_EMAIL_DOMAINS } from '@/attendant/new-customer/email/emailDomains';
import { LookUpUser } from '@/attendant/new-customer/email/LookUpUser';
import { useValidateEmail } from '@/attendant/new-customer/email/useValidateEmail';
import { LayoutWrapper } from '@/attendant/new-customer/LayoutWrapper';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { AttendantWizardLayout } from '@/attendant/wizard/layout/AttendantWizardLayout';
import { EConfigurableText } from '@/common';
import { formatToPhone, useConfigurableText, useOnChange } from '@/core';
import { usePhoneVoipValidationFormContext } from '@/features/phone-verification/usePhoneVoipValidationFormContext';
import {
  acceptField,
  EkFormValidation,
  useSubmit,
  withForm,
  ZudButton,
  ZudButtonWide,
  ZudContainer,
  ZudFormCheckbox,
  ZudFormTextInput,
  ZudSnackbar,
  ZudText,
} from '@/ui';
import type { QuickSignupConfig } from './useQuickSignupConfig';
import { useReturnEmail } from './useReturnEmail';

interface QuickSignUpForm {
  name?: string | null;
  phoneNumber?: string | null;
  email?: string | null;
  consentChecked?: boolean;
}

/** Takes down a new customer on one screen. */
export const QuickSignUpCreateCustomer = withForm({}, ({ config }: { config: QuickSignupConfig }) => {
  const { fieldConfig: fields, headerKey, subheaderKey, onContinue, onSkip } = config;
  const { customerInfo, mergeCustomerInfo } = useAttendantWizardContext();
  const text = useConfigurableText();
  const form = useFormContext<QuickSignUpForm>();
  const email = useWatch<QuickSignUpForm, 'email'>({ name: 'email' }) ?? '';

  const phone = usePhoneVoipValidationFormContext('phoneNumber', {
    setFormErrors: true,
    customBlockedMessage: text(EConfigurableText.LockedAccountTextAttendantMode) || undefined,
  });
  const emailCheck = useValidateEmail(fields.email.isDisplayed ? email : '');
  useOnChange(() => {
    if (emailCheck.isTaken) form.setError('email', { message: 'Email is associated with an existing account' });
    else if (emailCheck.isFree) acceptField(form, 'email');
  }, [email, emailCheck.isTaken, emailCheck.isFree]);

  const isPhoneUsable = !phone.isBlockedByVoipValidation && !phone.isPhoneNumberVerificationLoading;
  const returnEmail = useReturnEmail();

  const submit = useSubmit<QuickSignUpForm>({
    checkIsDirty: false,
    disabled: (fields.phone.isDisplayed && !isPhoneUsable) || emailCheck.isChecking || emailCheck.isTaken,
    submitFormAction({ name, phoneNumber, email: typed, consentChecked }) {
      const customer = {
        name: name || undefined,
        phoneNumber: phoneNumber ?? '',
        email: typed?.trim() ?? '',
        zipCode: undefined,
      };
      mergeCustomerInfo(customer);
      return onContinue({ ...customer, receivePromotionTexts: consentChecked });
    },
  });

  return (
    <>
      <AttendantWizardLayout
        headerKey={headerKey}
        subheaderKey={subheaderKey}
        footerContent={
          <ZudContainer fullWidth gap={2}>
            <ZudButtonWide
              {...submit.button}
              loading={submit.isBusy || returnEmail.isSending}
              buttonType="filled"
              colorType="accent"
              label="Continue to Checkout"
            />
            {onSkip && <ZudButton buttonType="text" fullWidth label="Skip" disabled={submit.isBusy} onPress={onSkip} />}
          </ZudContainer>
        }
      >
        <LayoutWrapper>
          <ZudContainer gap={4}>
            {fields.name.isDisplayed && (
              <ZudFormTextInput
                name="name"
                label="Name"
                placeholder="Name"
                autoCapitalize="words"
                iconLeft={{ name: 'account-outline' }}
                defaultValue={customerInfo.name}
                rules={{ required: fields.name.isRequired && 'Required' }}
              />
            )}
            {fields.phone.isDisplayed && (
              <ZudFormTextInput
                name="phoneNumber"
                label="Phone Number"
                labelAction={
                  fields.email.isDisplayed && (
                    <ZudButton
                      buttonType="text"
                      colorType="accent"
                      size="sm"
                      label={text(config.sendTextButtonKey, 'Send Text to Return Email')}
                      disabled={!isPhoneUsable || !returnEmail.canSend}
                      onPress={returnEmail.send}
                    />
                  )
                }
                placeholder="(000) 000-0000"
                keyboardType="number-pad"
                iconLeft={{ name: 'phone-outline' }}
                defaultValue={customerInfo.phoneNumber}
                formatValue={formatToPhone}
                rules={{ required: fields.phone.isRequired && 'Required', pattern: EkFormValidation.PHONE_PATTERN }}
              />
            )}
            {fields.email.isDisplayed && (
              <ZudContainer gap={2}>
                <ZudFormTextInput
                  name="email"
                  label="Email Address"
                  placeholder="Email Address"
                  keyboardType="email-address"
                  autoCapitalize="none"
                  iconLeft={{ name: 'email-outline' }}
                  defaultValue={customerInfo.email}
                  rules={{ required: fields.email.isRequired && 'Required', pattern: EkFormValidation.EMAIL_PATTERN }}
                />
                {emailCheck.isTaken && <LookUpUser email={email} />}
                <EmailDomainButtons domains={QUICK_EMAIL_DOMAINS} />
              </ZudContainer>
            )}
            <ZudContainer gap={1}>
              <ZudFormCheckbox
                name="consentChecked"
                defaultValue
                label={text(config.consentHeaderKey, 'Consent to Receive Marketing Texts')}
              />
              <ZudText.BodySm color="info">{text(config.consentBodyKey, CONSENT)}</ZudText.BodySm>
            </ZudContainer>
          </ZudContainer>
        </LayoutWrapper>
      </AttendantWizardLayout>
      <TextSent sentAt={returnEmail.timeTextSent} />
    </>
  );
});

const CONSENT =
  'By providing your phone number, you agree to receive promotional text messages. Message and data rates may apply. Reply STOP to unsubscribe at any time.';

function TextSent({ sentAt }: { sentAt?: string }) {
  const [dismissed, setDismissed] = useState<string>();
  const dismiss = () => setDismissed(sentAt);
  return (
    <ZudSnackbar
      type="success"
      label="Text message sent successfully!"
      icon="close"
      visible={!!sentAt && dismissed !== sentAt}
      duration={5000}
      onIconPress={dismiss}
      onDismiss={dismiss}
    />
  );
}
