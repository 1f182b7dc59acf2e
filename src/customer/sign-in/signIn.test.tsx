import { isInView } from '@test/layout/findUnusableControls';
import { pressOnceEnabled as press } from '@test/press';
import { PHONE, TABLET } from '@test/renderWithTheme';
import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { BackHandler, Platform, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { PauseLoading, SignInProvider } from '@/core';
import { UserProvider } from '@/customer/session/UserProvider';
import { GlobalAppProvider } from '@/GlobalAppProvider';
import { FailedLookUp } from './FailedLookUp';

jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@/ui/bottom-sheet/bottomSheetForTests'));
jest.mock('@/sdk/image-size', () => ({ getImageSize: async () => ({ width: 400, height: 200 }) }));
// The device stands at the site "Monona Shore".
jest.mock('@/sdk/location', () => ({
  PermissionStatus: { GRANTED: 'granted', DENIED: 'denied', UNDETERMINED: 'undetermined' },
  areLocationServicesEnabled: async () => true,
  getLocationPermission: async () => ({ status: 'granted', granted: true, canAskAgain: true }),
  watchPosition(onPosition: (position: object) => void) {
    onPosition({ coords: { latitude: 43.0571, longitude: -89.3266 }, timestamp: 0 });
    return () => {};
  },
}));

const PASSWORD = 'Wash-1234';
const NEW_PASSWORD = 'Suds-5678';
const CODE = '123456';
const OUT_OF_REACH = /could not be reached/;

const user = userEvent.setup();

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

async function openApp(window = PHONE) {
  const insets = { top: 0, right: 0, bottom: 0, left: 0 };
  render(
    <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, ...window }, insets }}>
      <GlobalAppProvider>
        <SignInProvider renderFailure={goBack => <FailedLookUp goBack={goBack} />}>
          <UserProvider>
            <PauseLoading>
              <Text>At the wash</Text>
            </PauseLoading>
          </UserProvider>
        </SignInProvider>
      </GlobalAppProvider>
    </SafeAreaProvider>,
  );
  await screen.findByLabelText('Email or phone');
}

async function type(label: string, text: string) {
  await user.type(await screen.findByLabelText(label), text);
}

async function lookUp(emailOrPhone: string) {
  await user.clear(await screen.findByLabelText('Email or phone'));
  await type('Email or phone', emailOrPhone);
  await press('Get Started');
}

async function signIn(email: string, password = PASSWORD) {
  await lookUp(email);
  await type('Password', password);
  await press('Sign In');
}

/** With "answers", the service still does what it is asked; with "itself", it answers that it has failed. */
function loseSignInService(lost: 'requests' | 'itself' | 'answers' = 'requests') {
  jest.mocked(fetch).mockImplementation(async (input, init) => {
    const isLost = String(input).endsWith('/cognito');
    if (isLost && lost === 'requests') throw new TypeError('Network request failed');
    if (isLost && lost === 'itself') return Response.json({ __type: 'InternalErrorException' }, { status: 500 });
    const answer = await sandbox.fetch(input as string, init);
    if (isLost) throw new TypeError('Network request failed');
    return answer;
  });
}

function findSignInService() {
  jest.mocked(fetch).mockImplementation(sandbox.fetch);
}

const isInside = () => screen.findByText('At the wash');
const shows = (title: string) => screen.findByRole('header', { name: title });
const countRequests = (path: string) => sandbox.requests.filter(request => request.path.endsWith(path)).length;

function getSandboxUser(email: string) {
  const found = sandbox.data.users.find(({ email__c }) => email__c === email);
  if (!found) throw new Error(`No sample user ${email}`);
  return found;
}

test('a member signs in with their password, after a wrong one', async () => {
  await openApp();
  await signIn('member@dunbrisk.test', 'Wash-4321');
  expect(await screen.findByText('Username or password incorrect')).toBeVisible();
  expect(screen.getByLabelText('Password')).toHaveProp('value', '');

  await type('Password', PASSWORD);
  await press('Sign In');
  await isInside();
});

test('a member of the earlier system keeps their password', async () => {
  await openApp();
  await signIn('keeper@dunbrisk.test', 'Wash-4321');
  expect(await screen.findByText('Username or password incorrect')).toBeVisible();

  sandbox.failNext('user/migrate-user-with-password', 500);
  await type('Password', PASSWORD);
  await press('Sign In');
  await screen.findByText('We were unable to sign you in. Please try again.');

  await press('Sign In');
  await shows('User Information');
});

test('a member of the earlier system is moved once, also when there is no code for a new password at first', async () => {
  await openApp();
  await lookUp('keeper@dunbrisk.test');
  loseSignInService();
  await press('Forgot Your Password?');
  await screen.findByText(/We encountered an error when trying to reset your password/);
  await press('Forgot Your Password?');
  await press('Forgot Your Password?');
  expect(countRequests('user/migrate-user-without-password')).toBe(1);
});

test('whoever has left the screen is not led to a new password by the code that comes late', async () => {
  await openApp();
  await lookUp('keeper@dunbrisk.test');
  const release = sandbox.holdNext('user/migrate-user-without-password');
  await press('Forgot Your Password?');
  const migration = sandbox.requests.at(-1);
  await press('Change Account');
  await lookUp('legacy@dunbrisk.test');
  await shows('Create New Password');
  jest.mocked(fetch).mockClear();
  release();
  await waitFor(() => expect(migration?.status).toBe(200));
  await act(async () => {});
  expect(fetch).not.toHaveBeenCalled();
  await shows('Create New Password');
});

test('a temporary password is replaced at once', async () => {
  const member = sandbox.data.people.find(({ email }) => email === 'member@dunbrisk.test');
  if (member) member.mustChangePassword = true;
  await openApp();
  await lookUp('member@dunbrisk.test');
  expect(await screen.findByText(/A Temporary Password has been set/)).toBeVisible();
  expect(screen.queryByText('Forgot Your Password?')).toBeNull();

  await type('Password', PASSWORD);
  await press('Sign In');
  await shows('Update Password');
  await type('Password', NEW_PASSWORD);
  await press('Update Password');
  await isInside();
  expect(member).toMatchObject({ password: NEW_PASSWORD });
});

test('a forgotten password is reset with the mailed code; the link asks for one code however often it is tapped', async () => {
  await openApp();
  await lookUp('member@dunbrisk.test');
  const link = await screen.findByRole('button', { name: 'Forgot Your Password?' });
  fireEvent.press(link);
  fireEvent.press(link);
  await shows('Forgot Password');
  expect(screen.queryByText(/too many times/)).toBeNull();

  await type('Enter Verification Code Here', '000000');
  await type('New Password', NEW_PASSWORD);
  await press('Change Password');
  expect(await screen.findByText('Confirmation code incorrect')).toBeVisible();

  // As pasted from the mail.
  await type('Enter Verification Code Here', ` ${CODE.slice(0, 3)}-${CODE.slice(3)}`);
  await type('New Password', NEW_PASSWORD);
  await press('Change Password');
  await isInside();
});

test('a code is kept while the service cannot be reached, and counts although its answer was lost', async () => {
  await openApp();
  await lookUp('nobody@dunbrisk.test');
  await type('Password', PASSWORD);
  await press('Sign Up');
  await type('Verification code', CODE);
  for (const lost of ['requests', 'itself', 'answers'] as const) {
    loseSignInService(lost);
    await press('Confirm');
    await screen.findByText(OUT_OF_REACH);
    await press('Close');
    expect(screen.getByLabelText('Verification code')).toHaveProp('value', CODE);
  }
  findSignInService();
  await press('Confirm');
  await shows('User Information');
});

test('a new password is kept while the service cannot be reached, and counts although its answer was lost', async () => {
  await openApp();
  await lookUp('member@dunbrisk.test');
  await press('Forgot Your Password?');
  await type('Enter Verification Code Here', CODE);
  await type('New Password', NEW_PASSWORD);
  for (const lost of ['requests', 'itself', 'answers'] as const) {
    loseSignInService(lost);
    await press('Change Password');
    await screen.findByText(OUT_OF_REACH);
    await press('Close');
    expect(screen.getByLabelText('New Password')).toHaveProp('value', NEW_PASSWORD);
  }
  findSignInService();
  await press('Change Password');
  await isInside();
});

test('whoever has signed up before goes on with their password, and only with that', async () => {
  await openApp();
  await lookUp('nobody@dunbrisk.test');
  await shows('Create New Account');
  // The answer to the first try was lost.
  const email = 'nobody@dunbrisk.test';
  sandbox.data.people.push({ userId: 'p', email, password: PASSWORD, name: '', groups: [], confirmed: false });

  await type('Password', NEW_PASSWORD);
  await press('Sign Up');
  expect(await screen.findByText('Username already exists')).toBeVisible();

  await type('Email', email);
  await type('Password', PASSWORD);
  await press('Sign Up');
  await shows('Confirm Email');
  await type('Verification code', CODE);
  await press('Confirm');
  await shows('User Information');
});

test('someone new signs up, confirms their e-mail and tells about themselves', async () => {
  // Then nobody can answer how they heard of the wash, which is else required.
  sandbox.failAlways('picklist/get-how-did-find-options', 500);
  await openApp();
  await lookUp(' Nobody@dunbrisk.test');
  await shows('Create New Account');
  await type('Password', PASSWORD);
  await press('Sign Up');

  await shows('Confirm Email');
  expect(screen.getByText('We have sent a code to nobody@dunbrisk.test.')).toBeVisible();
  await type('Verification code', '000000');
  await press('Confirm');
  expect(await screen.findByText('Invalid code')).toBeVisible();
  await type('Verification code', CODE);
  await press('Confirm');

  await shows('User Information');
  await type('First Name', 'Nobuko  Ann');
  await type('Last Name', 'Odell');
  await type('Phone Number', '6085550190');
  await type('ZIP Code', '53703');
  await type('Month', '5');
  await type('Day', '15');
  await type('Year', '1990');
  await user.press(screen.getByRole('checkbox', { name: /notifications about your Dunbrisk account/ }));
  await press('COMPLETE');
  await isInside();
  expect(getSandboxUser('nobody@dunbrisk.test')).toMatchObject({
    name: 'Nobuko Ann Odell',
    phone_number__c: '608-555-0190',
    birthdate__c: new Date(1990, 4, 15).toISOString(),
    receive_account_texts: true,
    receive_promotion_texts: false,
    device_registration_required__c: true,
  });
});

describe("Android's back key", () => {
  function pressBackKey() {
    const listener = jest.mocked(BackHandler.addEventListener).mock.lastCall?.[1];
    act(() => void listener?.({ type: 'hardwareBackPress', timeStamp: 0 }));
  }

  beforeEach(() => {
    jest.replaceProperty(Platform, 'OS', 'android');
    jest.spyOn(BackHandler, 'addEventListener');
  });

  test('leads from a new account to the search, and not out of the app', async () => {
    await openApp();
    await lookUp('sombody@dunbrisk.test');
    await screen.findByText('Sign Up');
    pressBackKey();
    expect(await screen.findByLabelText('Email or phone')).toHaveProp('value', 'sombody@dunbrisk.test');
  });

  test('leads to the search when nobody could be looked up', async () => {
    sandbox.failNext('user/send-sms-verification-code', 500);
    await openApp();
    await lookUp('6085550122');
    await screen.findByText('Something went wrong');
    pressBackKey();
    expect(await screen.findByLabelText('Email or phone')).toBeVisible();
  });

  test("leads from an attendant's PIN to the password that was asked for before", async () => {
    await openApp(TABLET);
    await lookUp('member@dunbrisk.test');
    await shows('Sign In');
    await press('Attendant Login');
    await shows('Attendant Login');
    pressBackKey();
    await shows('Sign In');
  });
});

test('a phone number leads to its account by a texted code', async () => {
  await openApp();
  await lookUp('16085550122');
  await shows('Verify Phone Number');
  await type('Verification code', '000000');
  await press('Confirm Code');
  expect(await screen.findByText(/You have entered the wrong code/)).toBeVisible();
  await type('Verification code', CODE);
  await press('Confirm Code');
  expect(await screen.findByText('member@dunbrisk.test')).toBeVisible();
  await shows('Sign In');
});

test('a phone number stays typed when its code could not be sent', async () => {
  sandbox.failNext('user/send-sms-verification-code', 500);
  await openApp();
  await lookUp('6085550122');
  await press('Back');
  expect(await screen.findByLabelText('Email or phone')).toHaveProp('value', '608-555-0122');
});

test('of several accounts with the phone number one is chosen; its e-mail is confirmed and a password set', async () => {
  getSandboxUser('member@dunbrisk.test').phone_number__c = '6085550177';
  await openApp();
  await lookUp('608-555-0177');
  await type('Verification code', CODE);
  await press('Confirm Code');
  await shows('Choose Account');
  await press('legacy@dunbrisk.test');

  await shows('Confirm Email');
  await user.clear(screen.getByLabelText('Email'));
  await type('Email', 'member@dunbrisk.test');
  await press('Continue');
  expect(await screen.findByText('An account with this email already exists')).toBeVisible();
  await user.clear(screen.getByLabelText('Email'));
  await type('Email', 'Lee@dunbrisk.test');
  await press('Continue');

  await shows('Create New Password');
  await type('Password', PASSWORD);
  await press('Continue');
  await type('Verification code', CODE);
  await press('Confirm');
  await shows('User Information');
  expect(screen.getByLabelText('First Name')).toHaveProp('value', 'Lee');
  expect(screen.getByLabelText('Phone Number')).toHaveProp('value', '608-555-0177');
});

test('a phone number that was only typed opens no other account', async () => {
  await openApp();
  await lookUp('6085550122');
  await shows('Verify Phone Number');
  await press('Cancel');
  await lookUp('legacy@dunbrisk.test');
  await shows('Create New Password');
});

test('an attendant signs in with a PIN on the tablet at the site', async () => {
  const window = { width: 1024, height: 552 };
  await openApp(window);
  expect(await isInView(await screen.findByRole('button', { name: 'Attendant Login' }), window)).toBe(true);
  await press('Attendant Login');
  await shows('Attendant Login');
  for (const digit of '9999') await press(digit);
  expect(await screen.findByText('Invalid PIN. Please try again.')).toBeVisible();
  for (const digit of '1234') await press(digit);
  await isInside();
  expect(sandbox.requests.find(({ path }) => path.endsWith('validate-pin'))?.body).toMatchObject({
    locationId: 'site-2',
    pin: '9999',
  });
});

test('an attendant whose PIN is right but who cannot be signed in is told so', async () => {
  await openApp(TABLET);
  await press('Attendant Login');
  await shows('Attendant Login');
  loseSignInService();
  for (const digit of '1234') await press(digit);
  expect((await screen.findAllByText('Something went wrong. Please contact support.')).length).toBeGreaterThan(0);
});

test('phones offer no attendant sign-in', async () => {
  await openApp(PHONE);
  expect(screen.getByRole('button', { name: 'Continue as Guest' })).toBeVisible();
  expect(screen.queryByRole('button', { name: 'Attendant Login' })).toBeNull();
});

test('a locked account says so, and lets others sign in', async () => {
  getSandboxUser('member@dunbrisk.test').blocked = true;
  await openApp();
  await signIn('member@dunbrisk.test');
  expect(await screen.findByText('Your account is locked')).toBeVisible();
  await press('Go to sign in');
  await signIn('new@dunbrisk.test');
  await isInside();
});

test.each([
  [31, 'Click below to switch'],
  [20, 'You must wait 10 more days'],
])('an account that another device got %d days ago', async (days, text) => {
  Object.assign(getSandboxUser('member@dunbrisk.test'), {
    device_registration_required__c: true,
    device_registration_id__c: 'other',
    device_registration_date__c: new Date(Date.now() - days * 86_400_000).toISOString(),
  });
  await openApp();
  await signIn('member@dunbrisk.test');
  expect(await screen.findByText(new RegExp(text))).toBeVisible();
  if (days < 30) return press('Log Out');

  fireEvent.press(screen.getByRole('button', { name: 'Switch to this device' }));
  fireEvent.press(screen.getByRole('button', { name: 'Switch to this device' }));
  await isInside();
  expect(countRequests('user/update-current-user-mobile')).toBe(1);
});
