import { SAMPLE_PASSWORD } from '@sandbox/data/people';
import { describeUser } from '@sandbox/resources/accounts/describeUser';
import { sandbox } from '@test/sandbox';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { type ContextType, useContext } from 'react';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AuthContext, PauseLoading, useImpersonationModeContext, useModal } from '@/core';
import { CustomerAppProvider } from '@/customer/CustomerAppProvider';
import { useUserContext } from '@/customer/user/UserContext';
import { GlobalAppProvider } from '@/GlobalAppProvider';
import { EImpersonationState, useImpersonationManager } from './ImpersonationManagerContext';

let auth: ContextType<typeof AuthContext>;
let manager: ReturnType<typeof useImpersonationManager>;
let isModalVisible: boolean;
let mode: ReturnType<typeof useImpersonationModeContext>;
let showError: ReturnType<typeof useModal>['showError'];

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

/** As an admin who is signed in. */
async function openApp() {
  render(
    <SafeAreaProvider>
      <GlobalAppProvider>
        <SignInForTests />
        <CustomerAppProvider>
          <AppForTests />
        </CustomerAppProvider>
      </GlobalAppProvider>
    </SafeAreaProvider>,
  );
  await screen.findByLabelText('Email or phone');
  await act(() => auth.logIn('admin@dunbrisk.test', SAMPLE_PASSWORD));
  await screen.findByText('Adam Minster');
}

function SignInForTests() {
  auth = useContext(AuthContext);
  return null;
}

function AppForTests() {
  manager = useImpersonationManager();
  mode = useImpersonationModeContext();
  ({ isVisible: isModalVisible, showError } = useModal());
  return (
    <PauseLoading>
      <Text>{useUserContext().currentMobileUser.name}</Text>
    </PauseLoading>
  );
}

const countLoads = () => sandbox.requests.filter(({ path }) => path.endsWith('me-compressed')).length;

test('staff act for a user once all that is shown is that user’s', async () => {
  await openApp();
  expect(manager.impersonationState).toBe(EImpersonationState.NotImpersonating);

  const bringVehicles = sandbox.holdNext('evox/get-color-data');
  act(() => manager.impersonateUserById('user-member'));
  expect(isModalVisible).toBe(true);
  expect(await screen.findByText('Marcus Ember')).toBeVisible();
  expect(manager.impersonationState).toBe(EImpersonationState.Loading);
  bringVehicles();
  await waitFor(() => expect(manager.impersonationState).toBe(EImpersonationState.Impersonating));
  expect(isModalVisible).toBe(false);

  const loads = countLoads();
  act(() => manager.impersonateUserById('user-member'));
  expect(isModalVisible).toBe(true);
  await waitFor(() => expect(isModalVisible).toBe(false));
  expect(countLoads()).toBe(loads);
});

test('the wait also ends when nothing has to be loaded', async () => {
  await openApp();
  act(() => manager.impersonateUserById('user-family'));
  await waitFor(() => expect(manager.impersonationState).toBe(EImpersonationState.Impersonating));

  const milo = sandbox.data.users.find(({ name }) => name === 'Milo Milligan');
  const account = sandbox.data.accounts.find(({ name }) => name === 'Milligan Family');
  if (!milo || !account) throw new Error('No sample account with two users');
  for (const _ of ['a user of the same account', 'the same user']) {
    act(() => manager.impersonateByContext(describeUser(sandbox.data, milo, account)));
    expect(isModalVisible).toBe(true);
    await waitFor(() => expect(isModalVisible).toBe(false));
    expect(screen.getByText('Milo Milligan')).toBeVisible();
  }
});

test.each([
  ['a user', () => manager.impersonateUserById('user-member')],
  ['a guest', () => manager.impersonateGuest()],
])('%s who cannot be loaded is not acted for', async (_, impersonate) => {
  await openApp();
  sandbox.failNext('public/user/me-compressed', 500);
  act(impersonate);
  await waitFor(() => expect(isModalVisible).toBe(false));
  expect(await screen.findByText('Adam Minster')).toBeVisible();
  expect(manager.impersonationState).toBe(EImpersonationState.NotImpersonating);
});

test('a user whose record fails to come keeps nobody from acting for the next one', async () => {
  await openApp();
  const loads = countLoads();
  const arrive = sandbox.holdNext('me-compressed');
  act(() => manager.impersonateUserById('user-member'));
  await waitFor(() => expect(countLoads()).toBe(loads + 1));
  act(() => manager.impersonateUserById('user-family'));
  await screen.findByText('Fay Milligan');

  sandbox.loseNext('me-compressed');
  await act(async () => arrive());
  expect(screen.getByText('Fay Milligan')).toBeVisible();
});

test('without a guest user nothing is waited for', async () => {
  sandbox.data.attendantMode.configuration.guest_user_id = '';
  await openApp();
  act(() => manager.impersonateGuest());
  await waitFor(() => expect(isModalVisible).toBe(false));
});

test('a message that others show stays when nobody is acted for any more', async () => {
  await openApp();
  act(() => manager.impersonateUserById('user-member'));
  await waitFor(() => expect(manager.impersonationState).toBe(EImpersonationState.Impersonating));
  act(() => showError('The payment failed'));
  act(() => mode.stopImpersonation());
  await waitFor(() => expect(manager.impersonationState).toBe(EImpersonationState.NotImpersonating));
  expect(screen.getByText('The payment failed')).toBeTruthy();
});
