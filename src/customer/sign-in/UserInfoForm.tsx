import { use, useEffect } from 'react';
import { useFormContext } from 'react-hook-form';
import { EConfigurableText, EEndpointType } from '@/common';
import {
  formatToPhone,
  type MobileUser,
  SignInContext,
  TEST_IDS,
  useApi,
  useBrandingContext,
  useConfigurableText,
  useFetchData,
} from '@/core';
import { getUserDeviceType } from '@/customer/navigation/guards/getUserDeviceType';
import { usePhoneVoipValidationFormContext } from '@/features/phone-verification/usePhoneVoipValidationFormContext';
import { AUTOFILL } from '@/features/sign-in/autofill';
import { NameFields } from '@/features/sign-in/NameFields';
import { joinNames } from '@/features/sign-in/splitName';
import { useSignInStyles } from '@/features/sign-in/useSignInStyles';
import {
  EkFormValidation,
  EkRichText,
  FormLayout,
  useSubmit,
  ZudButtonWide,
  ZudFormSelectInput,
  ZudFormTextInput,
  ZudSpacer,
} from '@/ui';
import { BirthdayFields } from './BirthdayFields';
import { type Birthday, toBirthdate, toBirthday } from './birthday';
import { OptInCheckbox } from './OptInCheckbox';
import { useOptInTexts } from './useOptInTexts';

export type UserInfo = MobileUser & { birthdate__c?: string | null };

export type UserInfoBody = ReturnType<typeof createBody>;

interface UserInfoFormProps {
  user?: UserInfo | null;
  handleCreateOrUpdateUser: (body: UserInfoBody, values: UserInfoValues) => Promise<unknown>;
}

/** Needs a form around it. */
export function UserInfoForm({ user, handleCreateOrUpdateUser }: UserInfoFormProps) {
  const { phoneNumber, setPhoneNumber } = use(SignInContext);
  const { info } = useBrandingContext();
  const configurableText = useConfigurableText();
  const optInTexts = useOptInTexts();
  const styles = useSignInStyles();
  const { setFocus } = useFormContext<UserInfoValues>();
  const { isBlockedByVoipValidation, isPhoneNumberVerificationLoading } = usePhoneVoipValidationFormContext(
    'phone_number__c',
    {
      setFormErrors: true,
      customBlockedMessage: configurableText(EConfigurableText.LockedAccountTextAttendantMode) || undefined,
    },
  );
  const { button } = useSubmit<UserInfoValues>({
    checkIsDirty: false,
    disabled: isBlockedByVoipValidation || isPhoneNumberVerificationLoading,
    async submitFormAction(values) {
      await handleCreateOrUpdateUser(createBody(values, user), values);
      setPhoneNumber('');
    },
  });

  const wantsTexts = info?.sms_default_opt_in ?? false;

  return (
    <FormLayout style={styles.form}>
      <NameFields
        name={user?.name}
        testIDs={{
          firstName: TEST_IDS.UserInfoForm_FormRowInput_FirstName,
          lastName: TEST_IDS.UserInfoForm_FormRowInput_LastName,
        }}
      />
      <ZudFormTextInput
        {...AUTOFILL.phone}
        testID={TEST_IDS.UserInfoForm_FormRowInput_Phone}
        name="phone_number__c"
        label="Phone Number"
        placeholder="###-###-####"
        iconLeft={{ name: 'phone', color: 'primary' }}
        defaultValue={formatToPhone(user?.phone_number__c || phoneNumber)}
        watchDefaultValue={false}
        formatValue={formatToPhone}
        rules={{ required: 'Required', pattern: EkFormValidation.PHONE_PATTERN }}
        handleInputSubmit={() => setFocus('zip_code__c')}
      />
      <ZudFormTextInput
        {...AUTOFILL.zipCode}
        testID={TEST_IDS.UserInfoForm_FormRowInput_Zip}
        name="zip_code__c"
        label="ZIP Code"
        placeholder="#####"
        iconLeft={{ name: 'map-marker', color: 'primary' }}
        defaultValue={user?.zip_code__c}
        watchDefaultValue={false}
        rules={{ required: 'Required', pattern: EkFormValidation.ZIP_CODE_PATTERN }}
        handleInputSubmit={() => setFocus('birthdate_month')}
      />
      <BirthdayFields defaultValue={toBirthday(user?.birthdate__c)} />
      {info?.show_how_did_you_hear_user_info_screen && <HowDidYouHearSelect />}

      <ZudSpacer height={8} />
      <OptInCheckbox
        testID={TEST_IDS.UserInfoForm_FormRowCheckbox_OptInAcct}
        name="receive_account_texts"
        defaultValue={wantsTexts}
        html={optInTexts.accountTexts}
      />
      <OptInCheckbox
        testID={TEST_IDS.UserInfoForm_FormRowCheckbox_OptInPromo}
        name="receive_promotion_texts"
        defaultValue={wantsTexts}
        html={optInTexts.promotionTexts}
      />
      <EkRichText html={optInTexts.disclaimer} />

      <ZudSpacer height={16} />
      <ZudButtonWide
        testID={TEST_IDS.UserInfoForm_FormSubmitButton}
        label={configurableText(EConfigurableText.UserInfoFormButton, 'COMPLETE')}
        {...button}
      />
    </FormLayout>
  );
}

export interface UserInfoValues extends Birthday {
  first_name: string;
  last_name: string;
  phone_number__c: string;
  zip_code__c: string;
  how_did_you_hear?: number;
  receive_account_texts: boolean;
  receive_promotion_texts: boolean;
}

function HowDidYouHearSelect() {
  const { get } = useApi(EEndpointType.Public, 'picklist');
  const { trigger } = useFormContext();
  const { data, isError } = useFetchData(() => get<{ id: number; value: string }[]>('get-how-did-find-options'));

  // Nobody is kept out because this question could not be asked.
  useEffect(() => {
    if (isError) trigger(HOW_DID_YOU_HEAR);
  }, [isError, trigger]);

  return (
    <ZudFormSelectInput
      testID={TEST_IDS.UserInfoForm_FormRowSelect_HowDidYouHear}
      name={HOW_DID_YOU_HEAR}
      watchDefaultValue={false}
      label="How Did You Hear About Us?"
      items={(data ?? []).map(({ id, value }) => ({ value: id, label: value }))}
      rules={{ required: !isError }}
    />
  );
}

const HOW_DID_YOU_HEAR = 'how_did_you_hear';

function createBody(values: UserInfoValues, user?: UserInfo | null) {
  const { first_name, last_name, birthdate_month, birthdate_day, birthdate_year, ...fields } = values;
  return {
    ...fields,
    name: joinNames(first_name, last_name),
    birthdate__c: toBirthdate({ birthdate_month, birthdate_day, birthdate_year }),
    // Long ago, so that the account may move to another device at once.
    device_registration_date__c: new Date('2000-01-01').toISOString(),
    device_registration_required__c: user?.device_registration_required__c ?? true,
    device_type__c: getUserDeviceType(),
  };
}
