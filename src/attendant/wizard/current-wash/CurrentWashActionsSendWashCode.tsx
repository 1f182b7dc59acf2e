import { normalizePhoneNumber } from '@/common';
import { formatToPhone } from '@/core';
import { useSendWashCodeMessageSms } from '@/features/wash-codes/code-screen/useSendWashCodeMessageSms';
import { EkFormValidation, useAction, ZudContainer, ZudFormTextInput, ZudWideFormSubmitButton } from '@/ui';
import type { CurrentWashActivity } from './CurrentWashActivity';
import { NoWashCode } from './NoWashCode';

interface CurrentWashActionsSendWashCodeProps {
  defaultPhoneNumber?: string;
  mobileUserActivity?: CurrentWashActivity;
  onCodeSent: () => void;
}

/** Needs a form around it. */
export function CurrentWashActionsSendWashCode({
  defaultPhoneNumber,
  mobileUserActivity,
  onCodeSent,
}: CurrentWashActionsSendWashCodeProps) {
  const { sendWashCodeSms } = useSendWashCodeMessageSms();
  const code = mobileUserActivity?.code;
  const send = useAction(async ({ phoneNumber }: PhoneForm) => {
    if (!code) return;
    // The text service takes nothing but digits.
    await sendWashCodeSms(code, normalizePhoneNumber(phoneNumber) ?? '');
    onCodeSent();
  }, 'Phone number is invalid. Please try again.');

  if (!code) return <NoWashCode />;
  return (
    <ZudContainer gap={4}>
      <ZudFormTextInput
        name={'phoneNumber' satisfies keyof PhoneForm}
        label="Phone Number"
        keyboardType="phone-pad"
        autoComplete="tel"
        formatValue={formatToPhone}
        defaultValue={formatToPhone(defaultPhoneNumber ?? '')}
        rules={{ required: 'Required', pattern: EkFormValidation.PHONE_PATTERN }}
        disabled={send.isBusy}
      />
      <ZudWideFormSubmitButton<PhoneForm>
        label="Send"
        submitFormAction={form => send.run(form)}
        checkIsDirty={false}
        loading={send.isBusy}
        disabled={send.isBusy}
      />
    </ZudContainer>
  );
}

interface PhoneForm {
  phoneNumber: string;
}
