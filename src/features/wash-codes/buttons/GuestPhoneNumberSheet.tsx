import { use } from 'react';
import { View } from 'react-native';
import { formatToPhone, TEST_IDS } from '@/core';
import { BottomSheetContext, BottomSheetWithForm, EkFormValidation, FormRow } from '@/ui';

type GuestPhoneNumberSheetProps = {
  /** Gets ten digits. */
  onSubmit: (phoneNumber: string) => unknown;
  defaultValue?: string;
  submitButtonLabel?: string;
};

/** Asks in the app's sheet for a guest's phone, and closes it with the answer. */
export function GuestPhoneNumberSheet({ onSubmit, defaultValue, submitButtonLabel }: GuestPhoneNumberSheetProps) {
  const { closeBottomSheetModal } = use(BottomSheetContext);
  return (
    <View testID={TEST_IDS.GuestPhoneNumberSheet_View_Ancestor}>
      <BottomSheetWithForm<{ phone_number: string }>
        validationMode="onChange"
        submitButtonLabel={submitButtonLabel}
        checkIsDirty={false}
        handleSubmit={({ phone_number }) => {
          onSubmit(phone_number.replaceAll('-', ''));
          closeBottomSheetModal();
        }}
      >
        <GuestPhoneNumberForm defaultValue={defaultValue} useOnBottomSheet />
      </BottomSheetWithForm>
    </View>
  );
}

type GuestPhoneNumberFormProps = { defaultValue?: string; useOnBottomSheet?: boolean; disabled?: boolean };

export function GuestPhoneNumberForm({ defaultValue, useOnBottomSheet, disabled }: GuestPhoneNumberFormProps) {
  return (
    <FormRow testID={TEST_IDS.GuestPhoneNumberSheet_View_FormInput}>
      <FormRow.Input
        name="phone_number"
        label="Phone Number"
        icon="phone"
        keyboardType="phone-pad"
        placeholder="###-###-####"
        defaultValue={formatToPhone(defaultValue)}
        formatValue={formatToPhone}
        rules={{ required: 'Required', pattern: EkFormValidation.PHONE_PATTERN }}
        useOnBottomSheet={useOnBottomSheet}
        disabled={disabled}
      />
    </FormRow>
  );
}
