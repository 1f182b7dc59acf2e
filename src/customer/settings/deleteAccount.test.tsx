import { SAMPLE_CODE } from '@sandbox/data/people';
import { inCustomerApp } from '@test/inCustomerApp';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { secureEntries } from '@test/secureEntries';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useSmsVerificationContext } from '@/features/phone-verification/SmsVerificationContext';
import { UserSettingsScreen } from './UserSettingsScreen';
import { DELETE_ACCOUNT_ERROR } from './useDeleteAccount';

const user = userEvent.setup();

/** Nora Newell has no plan, Marcus Ember has one. */
const show = (as = 'new') => render(<App />, { wrapper: inCustomerApp(as) });

function App() {
  const { verifyNewPhoneNumber } = useSmsVerificationContext();
  return (
    <>
      <Text onPress={() => verifyNewPhoneNumber('608-555-0112')}>Change the number</Text>
      <UserSettingsScreen />
    </>
  );
}

async function enterCode() {
  await user.type(await screen.findByLabelText('Verification code'), SAMPLE_CODE);
  await press('Confirm Code');
}

const findNora = () => sandbox.data.users.find(({ external_id__c }) => external_id__c === 'user-new');
const sentTo = () =>
  sandbox.requests
    .filter(({ path }) => path.endsWith('send-sms-verification-code'))
    .map(({ body }) => (body as { phoneNumber: string }).phoneNumber);

test('a texted code deletes the account, and the device forgets whose it was', async () => {
  show();
  await press('Delete My Account');
  await press('Confirm');
  await enterCode();

  await screen.findByText('Account Deleted');
  await screen.findByLabelText('Email or phone');
  expect(findNora()).toBeUndefined();
  await waitFor(() => expect(secureEntries.has('userBeforeAuth')).toBe(false));
  await press('Success');
  await waitFor(() => expect(screen.queryByText('Account Deleted')).not.toBeOnTheScreen());
});

test('nobody gets a code whose plan still runs', async () => {
  show('member');
  await press('Delete My Account');
  await screen.findByText(/must be canceled before you can delete/);
  expect(sentTo()).toEqual([]);
});

test('the code goes to the number of the account, not to one that was typed and never verified', async () => {
  show();
  await pressText('Change the number');
  await press('Delete My Account');
  await press('Confirm');
  await screen.findByText(/was just sent to 608-555-0111\.$/);
  await press('Cancel');
  await waitFor(() => expect(screen.queryByLabelText('Verification code')).not.toBeOnTheScreen());
  expect(sentTo()).toEqual(['6085550111']);
  expect(findNora()).toBeDefined();
});

test('whoever has no number finds a way out', async () => {
  Object.assign(findNora() ?? {}, { phone_number__c: null });
  show();
  await press('Delete My Account');
  await press('Confirm');
  await press('Close');
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Close' })).not.toBeOnTheScreen());
});

test('a failure is told, and the user stays signed in', async () => {
  show();
  sandbox.failNext('user-delete/validate', 500);
  await press('Delete My Account');
  await screen.findByText(DELETE_ACCOUNT_ERROR);
  await press('Close');

  sandbox.failNext('user-delete/delete', 500);
  await press('Delete My Account');
  await press('Confirm');
  await enterCode();
  await screen.findByText(DELETE_ACCOUNT_ERROR);
  expect(screen.getByText('Nora Newell')).toBeOnTheScreen();
  expect(secureEntries.has('userBeforeAuth')).toBe(true);
});
