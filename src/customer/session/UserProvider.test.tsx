import { SAMPLE_PASSWORD } from '@sandbox/data/people';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type ContextType, use } from 'react';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ApiContext, AuthContext, PauseLoading, SecureStoreService, SignInProvider, useAccountIdStore } from '@/core';
import { type AccountsContextValue, useAccountsContext } from '@/customer/accounts/AccountsContext';
import { AccountsProvider } from '@/customer/accounts/AccountsProvider';
import { type IUserContext, useUserContext } from '@/customer/user/UserContext';
import { ensureDeviceKey, getUserDeviceKeyAsync } from '@/features/notifications/deviceKeys';
import { GlobalAppProvider } from '@/GlobalAppProvider';
import { UserProvider } from './UserProvider';

const ME = 'user/me-compressed';
const UPDATE = 'user/update-current-user-mobile';

const user = userEvent.setup();
let auth: ContextType<typeof AuthContext>;
let api: ContextType<typeof ApiContext>;
let session: IUserContext | undefined;
let accounts: AccountsContextValue;

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

function openApp() {
  render(<GlobalAppForTests />);
  return screen.findByLabelText('Email or phone');
}

function GlobalAppForTests({ visit = 1 }) {
  return (
    <SafeAreaProvider>
      <GlobalAppProvider>
        <SignInProvider renderFailure={() => <Text>Failed</Text>}>
          <SignInForTests />
          <UserProvider key={visit}>
            <AccountsProvider>
              <AppForTests />
            </AccountsProvider>
          </UserProvider>
        </SignInProvider>
      </GlobalAppProvider>
    </SafeAreaProvider>
  );
}

function SignInForTests() {
  auth = use(AuthContext);
  api = use(ApiContext);
  return null;
}

function AppForTests() {
  session = useUserContext();
  accounts = useAccountsContext();
  return (
    <PauseLoading>
      <Text>
        {session.currentMobileUser.name}, {session.zudUserContext.accountContext.account.name}
      </Text>
    </PauseLoading>
  );
}

const signIn = (key: string) => act(() => auth.logIn(`${key}@dunbrisk.test`, SAMPLE_PASSWORD));
const signOut = () => act(() => auth.logOut());

function findUser(key: string) {
  const found = sandbox.data.users.find(({ external_id__c }) => external_id__c === `user-${key}`);
  if (!found) throw new Error(`No sample user "${key}"`);
  return found;
}

/** Reloads would set right what is shown wrongly. */
function holdReloads() {
  for (const path of [ME, 'user-accounts-overview']) sandbox.holdNext(path);
}

test('a user comes back to the account selected last, and the next one sees nothing of it', async () => {
  useAccountIdStore().set('account-7', 'user-family');
  await openApp();
  await signIn('family');
  expect(await screen.findByText('Fay Milligan, Cabin')).toBeVisible();

  await signOut();
  expect(screen.getByLabelText('Email or phone')).toBeVisible();
  expect(api.accountIdHeader).toBeUndefined();

  await signIn('member');
  expect(await screen.findByText("Marcus Ember, Marcus's Garage")).toBeVisible();
});

test('whoever comes back from the attendant app is found again', async () => {
  await openApp();
  await signIn('family');
  await screen.findByText(/Fay Milligan/);

  act(() => api.setAccountIdHeader('account-7'));
  screen.rerender(<GlobalAppForTests visit={2} />);
  expect(await screen.findByText('Fay Milligan, Milligan Family')).toBeVisible();
});

test('a failed start can be tried again, and left by signing out', async () => {
  sandbox.failAlways(ME, 500);
  await openApp();
  await signIn('member');
  expect(await screen.findByText('Something went wrong')).toBeVisible();

  sandbox.recover();
  await user.press(screen.getByText('Try again'));
  expect(await screen.findByText(/Marcus Ember/)).toBeVisible();

  await signOut();
  sandbox.failAlways(ME, 500);
  await signIn('member');
  await user.press(await screen.findByLabelText(/back/i));
  expect(await screen.findByLabelText('Email or phone')).toBeVisible();
});

test('whoever is locked out is signed out and told so, and stays out until that succeeds', async () => {
  findUser('member').blocked = true;
  await openApp();
  const deleteItem = jest.spyOn(SecureStoreService, 'deleteItemAsync');
  for (const _ of ['at once', 'at the first press']) deleteItem.mockRejectedValueOnce(new Error('The store is locked'));
  await signIn('member');
  await pressText(/go to sign in/i);
  expect(auth.loggedIn).toBe(true);
  await user.press(screen.getByText(/go to sign in/i));
  expect(await screen.findByLabelText('Email or phone')).toBeVisible();
  expect(auth.loggedIn).toBe(false);
});

test('an account that is used on another device moves to this one when its user says so', async () => {
  findUser('member').device_registration_required__c = true;
  await openApp();
  await signIn('member');
  const switchButton = await screen.findByText('Switch to this device');

  sandbox.failNext(UPDATE, 500);
  await user.press(switchButton);
  expect(await screen.findByText('Oh, no! Something went wrong!')).toBeOnTheScreen();

  await user.press(switchButton);
  expect(await screen.findByText(/Marcus Ember/)).toBeVisible();

  // The device is known from now on, also by a user with a new e-mail.
  for (const email__c of [findUser('member').email__c, 'marcus@dunbrisk.test']) {
    await signOut();
    findUser('member').email__c = email__c;
    await signIn('member');
    expect(await screen.findByText(/Marcus Ember/)).toBeVisible();
  }
});

test('an account stays on its device as long as the new one can not keep its key', async () => {
  findUser('member').device_registration_required__c = true;
  await openApp();
  const store = SecureStoreService.setItemAsync;
  const failing = jest
    .spyOn(SecureStoreService, 'setItemAsync')
    .mockImplementation(async (key, text) => (key.includes('DeviceKey') ? undefined : store(key, text)));
  await signIn('member');
  await pressText('Switch to this device');
  expect(await screen.findByText(/could not store that your account is used on it/)).toBeOnTheScreen();
  expect(sandbox.requests.some(({ path }) => path.includes(UPDATE))).toBe(false);

  failing.mockRestore();
  await pressText('Switch to this device');
  expect(await screen.findByText(/Marcus Ember/)).toBeVisible();
});

test('a device that can not read its key for a moment is not taken for another one', async () => {
  const { email__c } = Object.assign(findUser('member'), { device_registration_required__c: true });
  findUser('member').device_registration_id__c = await ensureDeviceKey(email__c);
  await openApp();
  const failing = jest.spyOn(SecureStoreService, 'readItem').mockRejectedValue(new Error('locked'));
  await signIn('member');
  await screen.findByText('Something went wrong');
  failing.mockRestore();
  await pressText('Try again');
  expect(await screen.findByText(/Marcus Ember/)).toBeVisible();
});

test('a device that the platform has registered lets its user in, also when the answer was lost', async () => {
  findUser('member').device_registration_required__c = true;
  await openApp();
  await signIn('member');
  sandbox.loseNext(UPDATE);
  await pressText('Switch to this device');
  expect(await screen.findByText(/Marcus Ember/)).toBeVisible();
});

test('a device that was registered while the app was closed is known when it opens again', async () => {
  findUser('member').device_registration_required__c = true;
  await openApp();
  await signIn('member');
  sandbox.holdNext(UPDATE);
  await pressText('Switch to this device');
  await waitFor(() => expect(sandbox.requests.at(-1)?.path).toContain(UPDATE));

  screen.unmount();
  render(<GlobalAppForTests />);
  expect(await screen.findByText(/Marcus Ember/)).toBeVisible();
});

test('a device that is registered after its user has signed out shows the next one nothing of them', async () => {
  findUser('member').device_registration_required__c = true;
  await openApp();
  await signIn('member');
  const release = sandbox.holdNext(UPDATE);
  await pressText('Switch to this device');
  await signOut();
  await signIn('new');
  await screen.findByText(/Nora Newell/);

  holdReloads();
  release();
  const { email__c, device_registration_id__c } = findUser('member');
  await waitFor(async () => expect(await getUserDeviceKeyAsync(email__c)).toBe(device_registration_id__c));
  await act(async () => {});
  expect(screen.getByText(/Nora Newell/)).toBeVisible();
});

test('someone whom the platform does not know yet is asked for their details', async () => {
  sandbox.data.users.splice(sandbox.data.users.indexOf(findUser('member')), 1);
  await openApp();
  await signIn('member');
  expect(await screen.findByText('User Information')).toBeVisible();
});

test('details that could not be saved need not be typed again, unless by someone else', async () => {
  sandbox.data.users.splice(sandbox.data.users.indexOf(findUser('member')), 1);
  sandbox.data.branding.generalInformation.show_how_did_you_hear_user_info_screen = false;
  await openApp();
  await signIn('member');
  const details = { 'First Name': 'Marcus', 'Last Name': 'Ember', 'Phone Number': '6085550122', 'ZIP Code': '53703' };
  for (const [label, text] of Object.entries(details)) await user.type(await screen.findByLabelText(label), text);

  sandbox.failNext('user/create-mobile-user', 500);
  await user.press(await screen.findByRole('button', { name: /complete/i, disabled: false }));
  await pressText('Try again');
  expect(await screen.findByLabelText('ZIP Code')).toHaveDisplayValue('53703');

  await signOut();
  await signIn('member');
  expect(await screen.findByLabelText('ZIP Code')).toHaveDisplayValue('');
});

test('whose details were saved without an answer is let in on this device, as someone new', async () => {
  sandbox.data.users.splice(sandbox.data.users.indexOf(findUser('member')), 1);
  sandbox.data.branding.generalInformation.show_how_did_you_hear_user_info_screen = false;
  await openApp();
  await signIn('member');
  const details = { 'First Name': 'Mark', 'Last Name': 'Amber', 'Phone Number': '6085550122', 'ZIP Code': '53703' };
  for (const [label, text] of Object.entries(details)) await user.type(await screen.findByLabelText(label), text);

  sandbox.loseNext('user/create-mobile-user');
  await user.press(await screen.findByRole('button', { name: /complete/i, disabled: false }));
  await pressText('Try again');
  expect(await screen.findByText(/Mark Amber/)).toBeVisible();
  expect(session?.firstLogin).toBe(true);
});

test('a change of the own details shows, unless its answer comes after a sign-out', async () => {
  await openApp();
  await signIn('member');
  await screen.findByText(/Marcus Ember/);
  await act(() => session?.updateUserInfo({ name: 'Marcus Amber' }));
  expect(screen.getByText(/Marcus Amber/)).toBeVisible();

  const release = sandbox.holdNext(UPDATE);
  const change = session?.updateUserInfo({ name: 'Mark Amber' });
  await waitFor(() => expect(sandbox.requests.at(-1)?.path).toContain(UPDATE));
  await signOut();
  await signIn('new');
  await screen.findByText(/Nora Newell/);
  release();
  await act(async () => change);
  expect(screen.getByText(/Nora Newell/)).toBeVisible();
});

test.each([
  ['a new account', 'account/add-account', () => accounts.createAccount('Second')],
  ['a changed account', 'accounts/update-account', () => accounts.updateAccount({ name: 'Second' })],
])('%s is not shown to whoever signs in before the answer comes', async (_, path, change) => {
  await openApp();
  await signIn('member');
  await screen.findByText(/Marcus Ember/);
  const release = sandbox.holdNext(path);
  const changing = change();
  await waitFor(() => expect(sandbox.requests.at(-1)?.path).toContain(path));

  await signOut();
  await signIn('new');
  await screen.findByText("Nora Newell, Nora's Garage");
  holdReloads();
  release();
  await act(async () => changing);
  expect(screen.getByText("Nora Newell, Nora's Garage")).toBeVisible();
});

test('a visitor looks around without signing in', async () => {
  await openApp();
  await user.press(screen.getByText(/continue as guest/i));
  expect(await screen.findByText(sandbox.data.sites[0]?.name ?? '')).toBeVisible();
  await user.press(screen.getByRole('tab', { name: 'About Us' }));
  expect(await screen.findByText(/website/i)).toBeVisible();

  await user.press(screen.getByText("Let's Get Washing"));
  expect(await screen.findByLabelText('Email or phone')).toBeVisible();
  expect(sandbox.requests.every(({ path }) => path.startsWith('anonymous/'))).toBe(true);
});
