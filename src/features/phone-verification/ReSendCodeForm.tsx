import { formatToPhone, TEST_IDS } from '@/core';
import { AUTOFILL } from '@/features/sign-in/autofill';
import { EkFormValidation, EkText, FormLayout, useSubmit, withForm, ZudFormTextInput } from '@/ui';
import { ESMSViewModes } from './ESMSViewModes';
import { FormButtons } from './FormButtons';
import { usePhoneVoipValidation } from './usePhoneVoipValidation';

interface ReSendCodeFormProps {
  phoneNumber?: string;
  /** Tells whether the code is on its way. */
  sendCode: (phoneNumber: string) => Promise<boolean>;
  setMode: (mode: ESMSViewModes) => void;
  cancelAction?: () => void;
}

/** Takes the number that a code is to be sent to. */
export const ReSendCodeForm = withForm({}, PhoneNumberForm);

function PhoneNumberForm({ phoneNumber, sendCode, setMode, cancelAction }: ReSendCodeFormProps) {
  const { handlePhoneChange, isBlockedByVoipValidation, voipErrorMessage, isPhoneNumberVerificationLoading } =
    usePhoneVoipValidation(phoneNumber);

  const { isBusy, button, handleInputSubmit } = useSubmit({
    async submitFormAction({ phone_number }: { phone_number: string }) {
      if (await sendCode(phone_number)) setMode(ESMSViewModes.ConfirmCode);
    },
    disabled: isBlockedByVoipValidation || isPhoneNumberVerificationLoading,
    checkIsDirty: !phoneNumber,
  });

  return (
    <FormLayout style={{ flex: undefined, gap: 12 }}>
      <EkText testID={TEST_IDS.ResendCodeForm_EkText} style={{ textAlign: 'center' }}>
        {phoneNumber ? 'Please ensure your phone number is correct' : 'Enter your phone number'}
      </EkText>
      <ZudFormTextInput
        {...AUTOFILL.phone}
        testID={TEST_IDS.ResendCodeForm_FormRowInput}
        name="phone_number"
        label="Phone Number"
        placeholder="### ###-####"
        iconLeft={{ name: 'phone', color: 'primary' }}
        defaultValue={formatToPhone(phoneNumber)}
        rules={{ required: { value: true, message: 'Required' }, pattern: EkFormValidation.PHONE_PATTERN }}
        formatValue={formatToPhone}
        onChangeText={handlePhoneChange}
        handleInputSubmit={handleInputSubmit}
        {...(isBlockedByVoipValidation && { isError: true, helperText: voipErrorMessage })}
      />
      <FormButtons
        submit={{
          ...button,
          label: phoneNumber ? 'Re-send Code' : 'Send Code',
          loading: isBusy || isPhoneNumberVerificationLoading,
          testID: TEST_IDS.ResendCodeForm_FormSubmitButton,
        }}
        cancel={{ onPress: cancelAction, disabled: isBusy, testID: TEST_IDS.ResendCodeForm_MatButton }}
      />
    </FormLayout>
  );
}
