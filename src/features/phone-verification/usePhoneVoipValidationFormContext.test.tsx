import { SAMPLE_BLOCKED_PHONE } from '@sandbox/data/people';
import { inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { formatToPhone } from '@/core';
import { EkFormValidation, FormComponent, ZudFormTextInput } from '@/ui';
import { usePhoneVoipValidationFormContext } from './usePhoneVoipValidationFormContext';

const user = userEvent.setup();

beforeEach(() => {
  render(
    <FormComponent>
      <PhoneField />
    </FormComponent>,
    { wrapper: inCustomerApp('new') },
  );
});

function PhoneField() {
  usePhoneVoipValidationFormContext('phone', { setFormErrors: true, customBlockedMessage: 'Ask the staff.' });
  return (
    <ZudFormTextInput
      name="phone"
      label="Phone"
      formatValue={formatToPhone}
      rules={{ pattern: EkFormValidation.PHONE_PATTERN }}
    />
  );
}

test('the field says that its number is being checked, and then what is wrong with it', async () => {
  const release = sandbox.holdNext('twilio-verification/check-line-type');
  await user.type(await screen.findByLabelText('Phone'), SAMPLE_BLOCKED_PHONE);
  expect(await screen.findByText('Verifying phone number...')).toBeVisible();
  await act(async () => release());
  expect(await screen.findByText('Ask the staff.')).toBeVisible();
});

test("the field's own rule is still heard", async () => {
  await user.type(await screen.findByLabelText('Phone'), '608');
  expect(await screen.findByText(EkFormValidation.PHONE_PATTERN.message)).toBeVisible();
  await user.type(screen.getByLabelText('Phone'), '555');
  expect(screen.getByText(EkFormValidation.PHONE_PATTERN.message)).toBeVisible();
});
