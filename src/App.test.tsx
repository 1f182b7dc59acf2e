import { createSandbox } from '@sandbox/createSandbox';
import { SAMPLE_PASSWORD } from '@sandbox/data/people';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { type ContextType, use } from 'react';
import { Text } from 'react-native';
import { AuthContext, PauseLoading, useAppModeContext } from '@/core';
import { CustomerApp } from '@/customer/CustomerApp';
import { useDeepLinkContext } from '@/customer/links/DeepLinkContext';
import { AppRouter } from './App';
import { GlobalAppProvider } from './GlobalAppProvider';

jest.mock('@/customer/CustomerApp', () => ({ CustomerApp: jest.fn() }));
// Node can't load code on demand here.
jest.mock('./LazyAttendantApp', () => ({
  LazyAttendantApp: jest.requireActual('@/attendant/AttendantApp').default,
}));

let auth: ContextType<typeof AuthContext>;
let mode: ReturnType<typeof useAppModeContext>;
let link: ReturnType<typeof useDeepLinkContext>;

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.mocked(CustomerApp).mockImplementation(CustomerAppForTests);
  const sandbox = createSandbox();
  jest.spyOn(globalThis, 'fetch').mockImplementation(sandbox.fetch);
});

function CustomerAppForTests() {
  auth = use(AuthContext);
  mode = useAppModeContext();
  link = useDeepLinkContext();
  return (
    <PauseLoading>
      <Text>Customer app</Text>
    </PauseLoading>
  );
}

test('the attendant app is for staff who are signed in and chose it', async () => {
  render(
    <GlobalAppProvider>
      <AppRouter />
    </GlobalAppProvider>,
  );
  expect(await screen.findByText('Customer app')).toBeVisible();

  act(() => mode.enterAttendantMode());
  expect(screen.getByText('Customer app')).toBeVisible();
  act(() => mode.enterCustomerAppMode());

  await act(() => auth.logIn('attendant@dunbrisk.test', SAMPLE_PASSWORD));
  expect(screen.getByText('Customer app')).toBeVisible();

  act(() => mode.enterAttendantMode());
  await screen.findByLabelText('Attendant mode overflow menu button');
  act(() => mode.enterCustomerAppMode(false));
  expect(screen.getByText('Customer app')).toBeVisible();
});

test.each(['before', 'after'])('a PIN opens the attendant app alone, also with a link tapped %s it', async moment => {
  render(
    <GlobalAppProvider>
      <AppRouter />
    </GlobalAppProvider>,
  );
  await screen.findByText('Customer app');
  const tapLink = () => act(() => link.setUrl('dunbrisk://open?menuOptionId=4'));
  if (moment === 'before') tapLink();
  await act(() => auth.logInWithPin('lead@dunbrisk.test', '2345'));
  await screen.findByLabelText('Attendant mode overflow menu button');
  if (moment === 'after') tapLink();
  expect(screen.queryByText('Customer app')).toBeNull();

  // The next one at the tablet hasn't tapped it.
  await act(() => auth.logOut());
  await act(() => auth.logIn('member@dunbrisk.test', SAMPLE_PASSWORD));
  expect(screen.getByText('Customer app')).toBeVisible();
  expect(link.initialBottomTab).toBeUndefined();
});

test("an app that can't be drawn says so, and is drawn again at a press", async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.mocked(CustomerApp).mockImplementation(() => {
    throw new Error('A value is missing.');
  });
  render(
    <GlobalAppProvider>
      <AppRouter />
    </GlobalAppProvider>,
  );
  expect(await screen.findByText('Something went wrong')).toBeVisible();
  expect(console.error).toHaveBeenCalledWith(new Error('A value is missing.'));

  jest.mocked(CustomerApp).mockImplementation(CustomerAppForTests);
  await userEvent.press(screen.getByText('Try again'));
  expect(screen.getByText('Customer app')).toBeVisible();
});
