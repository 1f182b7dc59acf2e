import { SAMPLE_BLOCKED_PHONE } from '@sandbox/data/people';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { BLOCKED_PHONE_NUMBER_MESSAGE } from '@/common';
import { useSmsVerificationContext } from '@/features/phone-verification/SmsVerificationContext';
import { UsPersonalInfo } from './UsPersonalInfo';

const user = userEvent.setup();
let verification: ReturnType<typeof useSmsVerificationContext>;

function show({ mustVerify = false } = {}) {
  const marcus = sandbox.data.users.find(({ external_id__c }) => external_id__c === 'user-member');
  Object.assign(marcus ?? {}, { require_sms_verificaiton: mustVerify });
  render(<Screen />, { wrapper: inCustomerApp() });
}

function Screen() {
  verification = useSmsVerificationContext();
  return <UsPersonalInfo />;
}

async function enter(label: string, text: string) {
  const input = await screen.findByLabelText(label);
  await user.clear(input);
  await user.type(input, text);
}

const update = async () => user.press(await screen.findByRole('button', { name: 'Update', disabled: false }));
const saved = () =>
  sandbox.requests.filter(({ path }) => path.endsWith('update-current-user-mobile')).map(({ body }) => body);

test.each([
  ['a name goes with the number that stays', true, { 'First Name': 'Mark ' }, 'Mark Ember', '608-555-0122', false],
  ['a new number is taken as it is', false, { 'Phone Number': '6085550112' }, 'Marcus Ember', '608-555-0112', false],
  ['a new number waits for its code', true, { 'Phone Number': '6085550112' }, 'Marcus Ember', undefined, true],
])('%s', async (_, mustVerify, values, name, phone_number__c, needsVerification) => {
  show({ mustVerify });
  for (const [label, text] of Object.entries(values)) await enter(label, text);
  await update();
  await waitFor(() => expect(getRoute()).toEqual(['Root']));
  expect(saved()).toEqual([{ name, phone_number__c }]);
  expect(verification).toMatchObject({ needsVerification });
  if (needsVerification) expect(verification.phoneNumber).toBe('608-555-0112');
});

test('a blocked number is refused', async () => {
  show();
  await enter('Phone Number', SAMPLE_BLOCKED_PHONE);
  await screen.findByText(BLOCKED_PHONE_NUMBER_MESSAGE);
  expect(screen.getByRole('button', { name: 'Update' })).toBeDisabled();
});

test('what could not be saved is still there', async () => {
  show();
  await enter('Last Name', 'Embers');
  sandbox.failNext('update-current-user-mobile', 500);
  await update();
  await screen.findByText('We could not save your changes. Please try again.');
  await press('Close');
  expect(screen.getByLabelText('Last Name')).toHaveProp('value', 'Embers');
  await update();
  await waitFor(() => expect(getRoute()).toEqual(['Root']));
});
