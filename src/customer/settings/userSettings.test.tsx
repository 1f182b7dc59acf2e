import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, render, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native';
import { EAccountApproach, EAccountType } from '@/common';
import { useNavigateToUserSettingsCustomerApp } from '@/customer/routes/useNavigateToUserSettingsCustomerApp';
import { EUserSettingsScreens } from '@/ui';
import { PaymentHistoryScreen } from './PaymentHistoryScreen';
import { UserSettingsScreen } from './UserSettingsScreen';
import { UsPaymentInfo } from './UsPaymentInfo';

const user = userEvent.setup();
const show = (as = 'member') => render(<UserSettingsScreen />, { wrapper: inCustomerApp(as) });

const EMAIL = 'member@dunbrisk.test';

/** Marcus Ember's. */
const findAccount = () => {
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member');
  if (!account) throw new Error('No sample account.');
  return account;
};

describe('the list', () => {
  const ALL = [
    'Manage Membership',
    'Manage Payment Methods',
    'View Payment History',
    'Manage App Permissions',
    'Notification Preferences',
    'Change Password',
    'Delete My Account',
  ];

  test.each<[string, () => unknown, string[]]>([
    ['a holder changes everything', () => {}, []],
    [
      'a fleet has its membership from the office',
      () => Object.assign(findAccount(), { account_type__c: EAccountType.Fleet }),
      ['Manage Membership'],
    ],
    [
      'the tenant keeps the accounts',
      () => Object.assign(sandbox.data.branding.generalInformation, { enable_delete_account: false }),
      ['Delete My Account'],
    ],
  ])('%s', async (_, change, missing) => {
    change();
    show();
    await screen.findByText('Marcus Ember');
    expect(ALL.filter(label => !screen.queryByRole('button', { name: label }))).toEqual(missing);
  });
});

test.each<[string, () => unknown, RegExp, unknown]>([
  [
    'with its vehicle',
    () => {},
    /^Manage Membership$/,
    ['User Settings', { screen: 'Garage', params: { origin: 'User Settings' } }],
  ],
  [
    'where it can be paid, when it is overdue',
    () => Object.assign(findAccount().vehicles[0]?.subscription ?? {}, { status: 'past_due' }),
    /Payment overdue/,
    ['GarageRoot', { screen: 'Edit Vehicle' }],
  ],
  [
    'by nobody but its holder, also when it is overdue',
    () => {
      const account = findAccount();
      Object.assign(account.vehicles[0]?.subscription ?? {}, { status: 'past_due' });
      account.members.push({ userId: 'user-milo', priceId: null });
      account.holderId = 'user-milo';
    },
    /Payment overdue/,
    ['User Settings', { screen: 'Garage', params: { origin: 'User Settings' } }],
  ],
  [
    'with the account, where that has one for all',
    () => Object.assign(findAccount(), { account_approach__c: EAccountApproach.ChargePerUser }),
    /^Manage Membership$/,
    ['User Settings', { screen: 'ManageMembership' }],
  ],
])('a membership is managed %s', async (_, change, name, route) => {
  change();
  show();
  await press(name);
  await waitFor(() => expect(getRoute()).toEqual(route));
});

test('a new password takes a mailed code, and who gets none is told why', async () => {
  Object.assign(sandbox.data.people.find(({ email }) => email === EMAIL) ?? {}, { mustChangePassword: true });
  show();
  await press('Change Password');
  await screen.findByText(`We will send a code to ${EMAIL}.`);
  await press('Confirm');
  await screen.findByText(/A temporary password has already been issued/);
  expect(getRoute()).toEqual(['Here', undefined]);
});

test.each(['past_due', 'unpaid'])('what is %s is paid among the cards, once', async status => {
  Object.assign(findAccount().vehicles[0]?.subscription ?? {}, { status });
  render(<UsPaymentInfo />, { wrapper: inCustomerApp() });
  const retry = await screen.findByRole('button', { name: /Payment failed/ });
  await Promise.all([user.press(retry), user.press(retry)]);
  await screen.findByText('Visa •••• 4242');
  await waitFor(() => expect(screen.queryByText(/Payment failed/)).not.toBeOnTheScreen());
  expect(sandbox.data.charges).toHaveLength(1);
});

test('whoever has added a card for one that is declined is asked which to pay with', async () => {
  Object.assign(findAccount().vehicles[0]?.subscription ?? {}, { status: 'past_due' });
  Object.assign(sandbox.data.cards.find(({ isDefault }) => isDefault)?.card ?? {}, { last4: '0002' });
  render(<UsPaymentInfo />, { wrapper: inCustomerApp() });
  await press(/Payment failed/);
  await screen.findByText(/could not process your payment/);
  await press('Close');
  await user.press(await screen.findByRole('radio', { name: /4444/ }));
  await press(/Set & Retry Payment/);
  await screen.findByText('Your overdue plan has been paid!');
  expect(sandbox.charges.map(({ card, refusal }) => [card?.last4, !refusal])).toEqual([
    ['0002', false],
    ['4444', true],
  ]);
});

test('no card is asked for a plan that has ended since it was overdue', async () => {
  const { subscription } = findAccount().vehicles[0] ?? {};
  Object.assign(subscription ?? {}, { status: 'past_due' });
  render(<UsPaymentInfo />, { wrapper: inCustomerApp() });
  const retry = await screen.findByRole('button', { name: /Payment failed/ });
  Object.assign(subscription ?? {}, { status: 'canceled' });
  await user.press(retry);
  await screen.findByText(/could not process your payment/);
  await press('Close');
  expect(screen.queryByText(/Your recent payment failed/)).toBeNull();
});

test('a payment that may have been made is looked for, and not called failed', async () => {
  Object.assign(findAccount().vehicles[0]?.subscription ?? {}, { status: 'past_due' });
  render(<UsPaymentInfo />, { wrapper: inCustomerApp() });
  const retry = await screen.findByRole('button', { name: /Payment failed/ });
  sandbox.loseNext('pay-open-subscription-invoice');
  sandbox.failAlways('user/me-compressed', 500);
  await user.press(retry);
  await screen.findByText(/Nothing will be done twice/);
  await press('Close');
  expect(screen.queryByText(/Your recent payment failed/)).toBeNull();

  sandbox.recover();
  await press(/Payment failed/);
  await waitFor(() => expect(screen.queryByText(/Payment failed/)).not.toBeOnTheScreen());
  expect(sandbox.charges).toHaveLength(1);
});

describe('the way to the settings', () => {
  const LINKED = { screen: EUserSettingsScreens.LinkedAccounts, params: undefined };
  const inMenu = { screen: 'Menu', params: { screen: 'UserSettings', initial: false } };

  test.each([
    ['leads to the menu', 'UserSettings', undefined, ['Root', inMenu]],
    ['leads to a screen over the tabs', 'UserSettings', LINKED, ['User Settings', LINKED]],
    [
      'leads over a screen that hides their tab',
      'UserSettingsBottom',
      undefined,
      ['User Settings', { screen: 'Initial' }],
    ],
    ['leads nowhere without an entry', 'About', LINKED, ['Here', undefined]],
  ])('%s', async (_, name, target, route) => {
    const options = sandbox.data.branding.menuOptions;
    const entry = options.find(option => option.name === 'UserSettings');
    Object.assign(entry ?? {}, { name, is_bottom_tab__c: name === 'UserSettingsBottom' });
    const { result } = renderHook(useNavigateToUserSettingsCustomerApp, { wrapper: inCustomerApp() });
    await waitFor(() => expect(result.current).toBeTruthy());
    act(() => result.current.navToUserSettings(target));
    expect(getRoute()).toEqual(route);
  });
});

test('payments that could not be loaded are told of once, and nothing is listed', async () => {
  sandbox.failNext('invoice/get-invoices', 500);
  render(<PaymentHistoryScreen />, { wrapper: inCustomerApp() });
  await press('Close');
  await waitFor(() => expect(screen.queryByRole('button')).not.toBeOnTheScreen());
  expect(screen.queryByText('No payments yet')).toBeNull();
});
