import { StyleSheet, View } from 'react-native';
import { formatToPhone } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useUserContext } from '@/customer/user/UserContext';
import { useSmsVerificationContext } from '@/features/phone-verification/SmsVerificationContext';
import { usePhoneVoipValidation } from '@/features/phone-verification/usePhoneVoipValidation';
import { AUTOFILL } from '@/features/sign-in/autofill';
import { NameFields } from '@/features/sign-in/NameFields';
import { joinNames } from '@/features/sign-in/splitName';
import {
  EkFormValidation,
  FormLayout,
  useSubmit,
  withForm,
  ZudButtonWide,
  ZudFormTextInput,
  ZudKeyboardAwareScrollView,
} from '@/ui';

/** The user's names and phone number. */
export const UsPersonalInfo = withForm({}, PersonalInfoForm);

function PersonalInfoForm() {
  const { name, phone_number__c } = useUserContext().currentMobileUser;
  const phone = usePhoneVoipValidation(phone_number__c);
  const { isBusy, button, handleInputSubmit } = useSubmit({
    submitFormAction: useSavePersonalInfo(),
    failureMessage: 'We could not save your changes. Please try again.',
    disabled: phone.isBlockedByVoipValidation || phone.isPhoneNumberVerificationLoading,
  });

  return (
    <ZudKeyboardAwareScrollView>
      <View style={styles.page}>
        <FormLayout style={styles.form}>
          <NameFields name={name} disabled={isBusy} />
          <ZudFormTextInput
            {...AUTOFILL.phone}
            name="phone_number__c"
            label="Phone Number"
            placeholder="###-###-####"
            iconLeft={{ name: 'phone', color: 'primary' }}
            defaultValue={formatToPhone(phone_number__c)}
            watchDefaultValue={false}
            formatValue={formatToPhone}
            rules={{ required: 'Required', pattern: EkFormValidation.PHONE_PATTERN }}
            disabled={isBusy}
            onChangeText={phone.handlePhoneChange}
            handleInputSubmit={handleInputSubmit}
            {...(phone.isBlockedByVoipValidation && { isError: true, helperText: phone.voipErrorMessage })}
          />
          <ZudButtonWide label="Update" {...button} loading={isBusy || phone.isPhoneNumberVerificationLoading} />
        </FormLayout>
      </View>
    </ZudKeyboardAwareScrollView>
  );
}

interface PersonalInfoValues {
  first_name: string;
  last_name: string;
  phone_number__c: string;
}

function useSavePersonalInfo() {
  const { currentMobileUser, updateUserInfo } = useUserContext();
  const { requireSmsVerification, verifyNewPhoneNumber } = useSmsVerificationContext();
  const navigation = useRootNavigation();

  return async ({ first_name, last_name, phone_number__c }: PersonalInfoValues) => {
    const name = joinNames(first_name, last_name);
    const isNewNumber = phone_number__c !== formatToPhone(currentMobileUser.phone_number__c);

    if (requireSmsVerification && isNewNumber) {
      await updateUserInfo({ name });
      // The number reaches the platform with its code, which is asked for in place of the tabs.
      verifyNewPhoneNumber(phone_number__c);
      navigation.navigate(ERootScreens.Root);
    } else {
      await updateUserInfo({ name, phone_number__c });
      if (navigation.isFocused()) navigation.goBack();
    }
  };
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', backgroundColor: 'white', padding: 20 },
  form: { flex: undefined, gap: 12 },
});
