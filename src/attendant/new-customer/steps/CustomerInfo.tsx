import { useFormContext, useWatch } from 'react-hook-form';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useAttendantWizardNavHelpers } from '@/attendant/acting-for/useAttendantWizardNavHelpers';
import { MemberSearchResult } from '@/attendant/lookup/results/MemberSearchResult';
import type { CreateCustomerConfig } from '@/attendant/new-customer/CreateCustomerConfig';
import { LayoutWrapper } from '@/attendant/new-customer/LayoutWrapper';
import { useSendAndReceiveSms } from '@/attendant/new-customer/texting/useSendAndReceiveSms';
import { useLookupUsers } from '@/attendant/new-customer/useLookupUsers';
import {
  type CustomerInfo as CustomerDetails,
  useAttendantWizardContext,
} from '@/attendant/wizard/AttendantWizardContext';
import { ECheckoutStatus } from '@/attendant/wizard/ECheckoutStatus';
import { AttendantWizardLayoutWithTouchableWithoutFeedback } from '@/attendant/wizard/layout/AttendantWizardLayout';
import { EAttendantModeWizardRetailWashApproach, EConfigurableText, serverNow } from '@/common';
import { useBrandingContext, useConfigurableText } from '@/core';
import { isPhoneNumber } from '@/features/phone-verification/usePhoneCheck';
import { usePhoneVoipValidationFormContext } from '@/features/phone-verification/usePhoneVoipValidationFormContext';
import { refuseField, useSubmit, withForm, ZudButton, ZudButtonWide, ZudContainer, ZudIcon, ZudText } from '@/ui';
import { CustomerInfoFields } from './CustomerInfoFields';
import { ECreateCustomerView } from './ECreateCustomerView';

interface CustomerInfoProps {
  config: CreateCustomerConfig['editCustomerInfo'];
  setCurrentView: (view: ECreateCustomerView) => void;
  setTimeTextSent: (time: string) => void;
}

/** Takes down a phone number, shows who has it already, and asks by text for the e-mail address. */
export const CustomerInfo = withForm({}, ({ config, setCurrentView, setTimeTextSent }: CustomerInfoProps) => {
  const { buttonKey, onSkip, ...texts } = config;
  const { attendantModeConfiguration: settings } = useBrandingContext();
  const { customerInfo, mergeCustomerInfo, checkoutStatus } = useAttendantWizardContext();
  const { pushTextMessage } = useSendAndReceiveSms();
  const text = useConfigurableText();
  const phone = usePhoneVoipValidationFormContext('phoneNumber', {
    customBlockedMessage: text(EConfigurableText.LockedAccountTextAttendantMode) || undefined,
  });

  const submit = useSubmit<CustomerDetails>({
    checkIsDirty: false,
    disabled: phone.isBlockedByVoipValidation || phone.isPhoneNumberVerificationLoading,
    async submitFormAction({ phoneNumber = '', ...asked }, form) {
      // What the form doesn't ask for may be known from an earlier plan.
      mergeCustomerInfo({ ...asked, phoneNumber });
      if (checkoutStatus === ECheckoutStatus.User) return setCurrentView(ECreateCustomerView.ViewCustomerInfo);

      setTimeTextSent(new Date(serverNow()).toISOString());
      const failure = await pushTextMessage(phoneNumber);
      // The number may be right, and only the message was lost.
      if (failure) refuseField(form, 'phoneNumber', failure);
      else setCurrentView(ECreateCustomerView.SendText);
    },
  });

  const lacksGuest =
    !settings?.guest_user_id &&
    settings?.attendant_mode_wizard_retail_wash_approach ===
      EAttendantModeWizardRetailWashApproach.GuestAndAccountCreation;

  return (
    <AttendantWizardLayoutWithTouchableWithoutFeedback
      {...texts}
      footerContent={
        <ZudContainer fullWidth gap={2}>
          <ZudButtonWide
            {...submit.button}
            loading={submit.isBusy || phone.isPhoneNumberVerificationLoading}
            buttonType="filled"
            colorType="accent"
            label={text(buttonKey, 'Continue')}
          />
          {onSkip && (
            <ZudButton
              buttonType="text"
              fullWidth
              label="Skip"
              disabled={submit.isBusy || lacksGuest}
              onPress={onSkip}
            />
          )}
          {lacksGuest && (
            <Notice icon="information-outline">
              {text(EConfigurableText.AmWizardNoGuestAccountSkipButton).toUpperCase()}
            </Notice>
          )}
        </ZudContainer>
      }
    >
      <LayoutWrapper>
        <ZudContainer gap={5}>
          <CustomerInfoFields
            collectName={!!settings?.collect_name_on_signup}
            collectZipCode={!!settings?.collect_zip_code_on_signup}
            customerInfo={customerInfo}
          />
          {phone.voipErrorMessage && !phone.isPhoneNumberVerificationLoading ? (
            <Notice icon="alert-circle-outline" isError>
              {phone.voipErrorMessage}
            </Notice>
          ) : (
            !phone.isPhoneNumberVerificationLoading && <KnownUsers />
          )}
        </ZudContainer>
      </LayoutWrapper>
    </AttendantWizardLayoutWithTouchableWithoutFeedback>
  );
});

/** Whoever has the number may have an account already. */
function KnownUsers() {
  const { control } = useFormContext();
  const phoneNumber: string = useWatch({ control, name: 'phoneNumber' }) ?? '';
  const { users } = useLookupUsers(isPhoneNumber(phoneNumber) ? phoneNumber : '', true, 200);
  const { setImpersonateHeaders } = useUserContextAttendantApp();
  const { goToAccountActionScreen } = useAttendantWizardNavHelpers();
  if (!users?.length) return null;

  return (
    <ZudContainer gap={3}>
      <Notice icon="information-outline">The following existing user(s) are associated with this phone number:</Notice>
      {users.map(user => (
        <MemberSearchResult
          key={user.external_id__c}
          member={user}
          handlePress={({ external_id__c: userId, account_id }) => {
            setImpersonateHeaders({ userId, accountId: account_id ?? undefined });
            goToAccountActionScreen(true);
          }}
        />
      ))}
    </ZudContainer>
  );
}

function Notice({ icon, isError = false, children }: { icon: string; isError?: boolean; children: string }) {
  if (!children) return null;
  return (
    <ZudContainer flexDirection="row" alignItems="center" gap={2}>
      <ZudIcon icon={icon} size="sm" color={isError ? 'error' : 'info'} />
      <ZudContainer flexShrink={1}>
        <ZudText.BodySm fontWeight="bold" color={isError ? 'error' : 'text'}>
          {children}
        </ZudText.BodySm>
      </ZudContainer>
    </ZudContainer>
  );
}
