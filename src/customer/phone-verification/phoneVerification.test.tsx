import { SAMPLE_BLOCKED_PHONE, SAMPLE_VOIP_PHONE } from '@sandbox/data/people';
import { ThemeForTests } from '@test/renderWithTheme';
import { sandbox } from '@test/sandbox';
import { UserSessionForTests } from '@test/UserSessionForTests';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, use } from 'react';
import { Text } from 'react-native';
import { BLOCKED_PHONE_NUMBER_MESSAGE, VOIP_PHONE_NUMBER_MESSAGE } from '@/common';
import { AuthContext, BrandingContextProvider, ModalContext, ModeProvider, selectBranding } from '@/core';
import { useUserContext } from '@/customer/user/UserContext';
import { useSmsVerificationContext } from '@/features/phone-verification/SmsVerificationContext';
import { SmsVerificationProvider } from './SmsVerificationProvider';
import { SmsVerificationScreen } from './SmsVerificationScreen';

const OWN = '6085550111';
const user = userEvent.setup();
const showError = jest.fn();
const logOut = jest.fn(async () => {});
let session: ReturnType<typeof useSession>;

/** Signs in someone whose phone is to be verified. */
function signIn({ phone = OWN, isVerified = false }: { phone?: string | null; isVerified?: boolean } = {}) {
  Object.assign(record(), { phone_number__c: phone, sms_verified__c: isVerified, require_sms_verificaiton: true });
  render(
    <Surroundings>
      <UserSessionForTests as="new">
        <SignOut>
          <SmsVerificationProvider>
            <App />
          </SmsVerificationProvider>
        </SignOut>
      </UserSessionForTests>
    </Surroundings>,
  );
}

function Surroundings({ children }: PropsWithChildren) {
  return (
    <ThemeForTests>
      <ModeProvider>
        <BrandingContextProvider value={selectBranding({ branding: sandbox.data.branding }, [], 'dunbrisk')}>
          <ModalContext value={{ ...use(ModalContext), showError }}>{children}</ModalContext>
        </BrandingContextProvider>
      </ModeProvider>
    </ThemeForTests>
  );
}

function SignOut({ children }: PropsWithChildren) {
  return <AuthContext value={{ ...use(AuthContext), logOut }}>{children}</AuthContext>;
}

function App() {
  session = useSession();
  return session.needsVerification ? <SmsVerificationScreen /> : <Text>Inside</Text>;
}

const useSession = () => ({ ...useUserContext(), ...useSmsVerificationContext() });

function record() {
  const found = sandbox.data.users.find(({ external_id__c }) => external_id__c === 'user-new');
  if (!found) throw new Error('The sandbox has no such user.');
  return found;
}

const sentTo = () =>
  sandbox.requests
    .filter(({ path }) => path.endsWith('user/send-sms-verification-code'))
    .map(({ body }) => (body as { phoneNumber: string }).phoneNumber);

async function enterCode(code: string) {
  await user.type(await screen.findByLabelText('Verification code'), code);
  await user.press(screen.getByRole('button', { name: 'Confirm Code' }));
}

async function enterPhone(phone: string) {
  const input = await screen.findByLabelText('Phone Number');
  await user.clear(input);
  await user.type(input, phone);
}

test('the texted code lets a new customer in', async () => {
  signIn();
  expect(await screen.findByText(/was just sent to 608-555-0111\.$/)).toBeVisible();
  await waitFor(() => expect(sentTo()).toEqual([OWN]));

  await enterCode('000000');
  expect(await screen.findByText(/You have entered the wrong code/)).toBeVisible();
  expect(screen.getByLabelText('Verification code')).toHaveProp('value', '');

  await enterCode('12-456');
  expect(await screen.findByText(/You have entered the wrong code/)).toBeVisible();
  expect(showError).not.toHaveBeenCalled();

  await enterCode('123456');
  expect(await screen.findByText('Inside')).toBeVisible();
  await waitFor(() => expect(session.currentMobileUser.sms_verified__c).toBe(true));
});

test('where the tenant does not ask for it, nobody is texted', async () => {
  sandbox.data.branding.generalInformation.require_sms_verification__c = false;
  signIn();
  expect(await screen.findByText('Inside')).toBeVisible();
  expect(sentTo()).toEqual([]);
});

test('a number that no code can be sent to can be corrected', async () => {
  sandbox.failNext('user/send-sms-verification-code', 500);
  signIn();
  expect(await screen.findByText('Please ensure your phone number is correct')).toBeVisible();
  expect(showError).toHaveBeenCalledWith(expect.stringMatching(/^We could not confirm your phone number/));

  await enterPhone('6085550112');
  await user.press(await screen.findByRole('button', { name: 'Re-send Code', disabled: false }));
  expect(await screen.findByText(/was just sent to 608-555-0112\.$/)).toBeVisible();
  expect(sentTo()).toEqual([OWN, '608-555-0112']);
  await enterCode('123456');
  await waitFor(() => expect(session.currentMobileUser.phone_number__c).toBe('608-555-0112'));
});

test('whoever has no number enters one, or signs out', async () => {
  signIn({ phone: null });
  expect(await screen.findByText('Enter your phone number')).toBeVisible();
  expect(screen.getByRole('button', { name: 'Send Code' })).toBeDisabled();
  expect(screen.queryByRole('button', { name: 'Cancel' })).toBeNull();
  expect(sentTo()).toEqual([]);

  await user.press(screen.getByRole('button', { name: 'Back' }));
  expect(logOut).toHaveBeenCalled();
});

test('a new number that was given up gets no further code', async () => {
  signIn({ isVerified: true });
  await screen.findByText('Inside');
  await act(async () => session.verifyNewPhoneNumber('608-555-0112'));
  await user.press(screen.getByRole('button', { name: 'Cancel' }));
  expect(screen.getByText('Inside')).toBeVisible();
  expect(logOut).not.toHaveBeenCalled();

  await act(async () => session.setNeedsVerification(true));
  expect(sentTo()).toEqual(['608-555-0112', OWN]);
  await enterCode('123456');
  expect(sandbox.requests.at(-2)?.body).toEqual({ phoneNumber: OWN, code: '123456' });
});

test('a code that turns out right after its customer has gone back to correct the number lets nobody in', async () => {
  signIn();
  const release = sandbox.holdNext('user/verify-sms-code');
  await enterCode('123456');
  await user.press(screen.getByText('Try Again'));
  release();
  await waitFor(() => expect(sandbox.requests.at(-1)?.status).toBe(200));
  await act(() => session.refreshZudContext());
  expect(screen.getByText('Please ensure your phone number is correct')).toBeVisible();
});

test('a number of an internet service will do where the tenant allows it', async () => {
  sandbox.data.branding.generalInformation.allow_voip_phone_number_accounts = true;
  signIn({ phone: null });
  await enterPhone(SAMPLE_VOIP_PHONE);
  await waitFor(() =>
    expect(sandbox.requests.at(-1)).toMatchObject({ path: expect.stringMatching(/check-line-type$/), status: 200 }),
  );
  expect(await screen.findByRole('button', { name: 'Send Code', disabled: false })).toBeVisible();
});

test('a number that was changed elsewhere meanwhile gets a code of its own', async () => {
  signIn();
  await waitFor(() => expect(sentTo()).toEqual([OWN]));
  record().phone_number__c = '6085550112';
  await act(async () => void (await session.refreshZudContext()));
  expect(await screen.findByText(/was just sent to 608-555-0112\.$/)).toBeVisible();
  expect(sentTo()).toEqual([OWN, '6085550112']);
});

describe('the number that a code is to go to', () => {
  beforeEach(() => signIn({ phone: null }));

  test.each([
    ['blocked', SAMPLE_BLOCKED_PHONE, BLOCKED_PHONE_NUMBER_MESSAGE],
    ['of an internet service', SAMPLE_VOIP_PHONE, VOIP_PHONE_NUMBER_MESSAGE],
  ])('is refused when it is %s, until it is another one', async (_, refused, message) => {
    await enterPhone(refused);
    expect(await screen.findByText(message)).toBeVisible();
    expect(screen.getByRole('button', { name: 'Send Code' })).toBeDisabled();

    await enterPhone('6085550112');
    expect(await screen.findByRole('button', { name: 'Send Code', disabled: false })).toBeVisible();
    expect(screen.queryByText(message)).toBeNull();
  });

  test('is checked anew when it is corrected during the check', async () => {
    const release = sandbox.holdNext('twilio-verification/check-line-type');
    await enterPhone('6085550112');
    await enterPhone(SAMPLE_VOIP_PHONE);
    expect(await screen.findByText(VOIP_PHONE_NUMBER_MESSAGE)).toBeVisible();

    await act(async () => release());
    expect(screen.getByText(VOIP_PHONE_NUMBER_MESSAGE)).toBeVisible();
    expect(screen.getByRole('button', { name: 'Send Code' })).toBeDisabled();
  });

  test('is accepted when it cannot be checked', async () => {
    sandbox.failNext('dynamic/query/blockedPhoneNumbers', 500);
    await enterPhone(SAMPLE_BLOCKED_PHONE);
    expect(await screen.findByRole('button', { name: 'Send Code', disabled: false })).toBeVisible();
  });
});
