import type { NavigationState, PartialState } from '@react-navigation/native';
import { createVehicle } from '@sandbox/data/accounts';
import { SAMPLE_PASSWORD } from '@sandbox/data/people';
import { storedWash } from '@sandbox/washes/walletWashes';
import { issueCode } from '@sandbox/washes/washCodes';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type ContextType, use } from 'react';
import { Linking } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { ReactTestInstance } from 'react-test-renderer';
import { EAccountType, EPopupTrigger, EPopupType } from '@/common';
import {
  AuthContext,
  navigationRef,
  outsideNavigate,
  SECURE_STORE_KEYS,
  SecureStoreService,
  TEST_IDS,
  useAppModeContext,
} from '@/core';
import { CustomerApp } from '@/customer/CustomerApp';
import { useDeepLinkContext } from '@/customer/links/DeepLinkContext';
import type { Site } from '@/features/locations/Site';
import { GlobalAppProvider } from '@/GlobalAppProvider';
import { incomingLinks } from '@/sdk/incoming-links';

jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@/ui/bottom-sheet/bottomSheetForTests'));

const user = userEvent.setup();
let auth: ContextType<typeof AuthContext>;
let mode: ReturnType<typeof useAppModeContext>;
let setUrl: ReturnType<typeof useDeepLinkContext>['setUrl'];

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

const INSETS = { top: 47, right: 0, bottom: 34, left: 0 };

/** From the icon, or from a link, to the tabs. */
async function openApp({ as = 'member', link = '' } = {}) {
  jest.spyOn(incomingLinks, 'getWaiting').mockResolvedValue(link || null);
  render(
    <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width: 390, height: 844 }, insets: INSETS }}>
      <GlobalAppProvider>
        <SessionForTests />
        <CustomerApp />
      </GlobalAppProvider>
    </SafeAreaProvider>,
  );
  await screen.findByLabelText('Email or phone');
  await act(() => auth.logIn(`${as}@dunbrisk.test`, SAMPLE_PASSWORD));
  // "Root" alone: the tabs are not there yet.
  await waitFor(() => expect(['', 'Root']).not.toContain(getPlace()));
}

function SessionForTests() {
  auth = use(AuthContext);
  mode = useAppModeContext();
  ({ setUrl } = useDeepLinkContext());
  return null;
}

function linkTo(name: string, query = '') {
  const option = sandbox.data.branding.menuOptions.find(option => option.name === name);
  return `dunbrisk://open?menuOptionId=${option?.id}${query}`;
}

/** Headers that aren't shown are drawn all the same: the phone leaves them out. */
const isInShownHeader = (part: ReactTestInstance | null): boolean =>
  !part || (!part.props.hidden && isInShownHeader(part.parent));

type State = NavigationState | PartialState<NavigationState>;

/** The screens on the way to the one in front: "Root/Menu/About". */
const getPlace = () => getPath(navigationRef.getRootState()).join('/');

function getPath(state?: State): string[] {
  const route = state?.routes[state.index ?? 0];
  return route ? [route.name, ...getPath(route.state)] : [];
}

test('the tabs stand as the tenant has ordered them, and each opens at a touch, however long', async () => {
  await openApp();
  expect(getPlace()).toBe('Root/Home');
  const labels = ['Home', 'Wash', 'Garage', 'Deals', 'More'];
  const shown = screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel);
  expect(shown.filter(label => labels.includes(label))).toEqual(labels);

  await user.longPress(screen.getByRole('button', { name: 'Garage' }));
  expect(getPlace()).toBe('Root/GarageTab');
  expect(screen.getByRole('button', { name: 'Garage', selected: true })).toBeTruthy();
  // The others show their icon alone.
  expect(labels.filter(label => screen.queryAllByText(label).length)).toEqual(['Garage']);
  await user.press(screen.getByRole('button', { name: 'Wash' }));
  expect(getPlace()).toBe('Root/Wash/Initial');
});

const NOT_SOLD = { allow_gift_card_sales: false, allow_prepaid_wash_sales: false };
test.each<[string, EAccountType, Partial<Site>, string[]]>([
  ['an account', EAccountType.Standard, {}, ['Linked Accounts', 'Gift Cards', 'Wash Books', 'Gifts']],
  ['an employee', EAccountType.Employee, {}, ['Gift Cards', 'Wash Books', 'Gifts']],
  ['a fleet that pays by the wash', EAccountType.FleetPayPerWash, {}, ['Wash Books']],
  ['a fleet', EAccountType.Fleet, {}, []],
  ['an account near a site that sells neither', EAccountType.Standard, NOT_SOLD, ['Linked Accounts']],
])('%s finds only what is for it', async (_, accountType, site, expected) => {
  const gifts = { id: 50, ordinal__c: 0, name: 'GiftCardsBottom', display_name__c: 'Gifts' };
  const [home] = sandbox.data.branding.menuOptions;
  if (home) sandbox.data.branding.menuOptions.push({ ...home, ...gifts });
  for (const account of sandbox.data.accounts) account.account_type__c = accountType;
  for (const each of sandbox.data.sites) Object.assign(each, site);

  await openApp();
  await press('More');
  const isShown = (label: string) => screen.queryByRole('button', { name: label }) !== null;
  await waitFor(() =>
    expect(['Linked Accounts', 'Gift Cards', 'Wash Books', 'Gifts'].filter(isShown)).toEqual(expected),
  );
});

test.each([
  ['at once', []],
  ['after a look whether a car that is known by its plate alone comes from elsewhere', [createVehicle(5000, 'OWN1')]],
])('what the tenant has to say on the home screen is there when the app opens %s', async (_, vehicles) => {
  sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member')?.vehicles.push(...vehicles);
  sandbox.data.popups.push({
    trigger: EPopupTrigger.ScreenLoad,
    screen: 'Home',
    popup: { external_id__c: 'hours', popup_type__c: EPopupType.Url, description__c: 'Winter hours' },
  });
  await openApp();
  expect(await screen.findByText('Winter hours')).toBeTruthy();
  const moments = sandbox.requests.flatMap(({ path, body }) => (path.endsWith('get-popup') ? [body] : []));
  expect(moments.filter(body => (body as { trigger: string }).trigger === EPopupTrigger.ScreenLoad)).toHaveLength(1);
});

test('the home screen may draw behind the status bar, the others may not', async () => {
  Object.assign(sandbox.data.branding.defaultTheme ?? {}, { hide_device_status_bar: true });
  await openApp();
  const getHeader = () => screen.getByTestId(TEST_IDS.UseGetBottomTabOptions_View_Header);
  await waitFor(() => expect(getHeader()).toHaveStyle({ height: 0 }));
  await user.press(screen.getByRole('button', { name: 'Deals' }));
  expect(getHeader()).toHaveStyle({ height: INSETS.top });
});

test('whoever has left a code can get another wash, and finds the code after a look at another tab', async () => {
  sandbox.data.storedWashes.push(storedWash(74, 'user-new', 2));
  issueCode(sandbox.data, { userId: 'user-new', locationId: 'site-2', washTypeId: 2, invoiceId: 'in_1' });
  await openApp({ as: 'new' });
  await waitFor(() => expect(getPlace()).toBe('WashWizard/GeneratedCode'));
  for (const name of ['Close', 'Get a New Wash', 'Exterior Cleaning']) await press(name);
  expect(getPlace()).toBe('WashWizard/SelectWashType');

  for (const name of ['Close', 'Home', 'Wash, 1']) await press(name);
  await waitFor(() => expect(getPlace()).toBe('WashWizard/GeneratedCode'));
});

test('the menu opens its screens, and is back at its list when one returns to it', async () => {
  await openApp();
  await user.press(screen.getByRole('button', { name: 'More' }));
  expect(screen.queryByText('Attendant Mode')).toBeNull();
  await user.press(screen.getByText('About'));
  expect(getPlace()).toBe('Root/Menu/About');
  await user.press(screen.getByRole('button', { name: 'Deals' }));
  await user.press(screen.getByRole('button', { name: 'More' }));
  await waitFor(() => expect(getPlace()).toBe('Root/Menu/Menu'));
});

test('a press on the menu leads to its list, also when a screen of it was opened before the menu was', async () => {
  await openApp();
  act(() => outsideNavigate('Root', { screen: 'Menu', params: { screen: 'About' } }));
  expect(getPlace()).toBe('Root/Menu/About');
  await user.press(screen.getByRole('button', { name: 'More' }));
  await waitFor(() => expect(getPlace()).toBe('Root/Menu/Menu'));
  await user.press(screen.getByRole('button', { name: 'Deals' }));
  await user.press(screen.getByRole('button', { name: 'More' }));
  await waitFor(() => expect(getPlace()).toBe('Root/Menu/Menu'));
});

test('one signs out from the menu, after a question', async () => {
  await openApp();
  await user.press(screen.getByRole('button', { name: 'More' }));
  await user.press(screen.getByText('Log Out'));
  expect(auth.loggedIn).toBe(true);
  await user.press(screen.getByRole('button', { name: 'Confirm' }));
  await screen.findByLabelText('Email or phone');
});

test('a screen over the tabs leads back to them, not to a second set of tabs', async () => {
  await openApp();
  act(() => outsideNavigate('GarageRoot'));
  act(() => outsideNavigate('NotFound'));
  await user.press(screen.getByText('Go to home screen!'));
  expect(getPlace()).toBe('Root/Home');
  act(() => outsideNavigate('GarageRoot'));
  act(() => outsideNavigate('Root', { screen: 'Deals' }));
  expect(getPlace()).toBe('Root/Deals');
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);
});

test("a screen that can't be drawn ends alone, and leads back to the tabs", async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await openApp();
  act(() => outsideNavigate('DealsRoot', { screen: 'Details' }));
  expect(screen.getByText('Something went wrong')).toBeVisible();
  await user.press(screen.getByLabelText('Back'));
  expect(getPlace()).toBe('Root/Home');
  expect(screen.getByRole('button', { name: 'Garage' })).toBeVisible();
  expect(screen.queryByText('Something went wrong')).toBeNull();
});

test('a screen that is closed with a double tap leaves the one below it open', async () => {
  await openApp();
  act(() => outsideNavigate('GarageRoot'));
  act(() => outsideNavigate('UpdateCreditCard'));
  const close = screen.getByLabelText('Close');
  act(() => {
    for (const _ of ['first', 'second']) fireEvent.press(close);
  });
  expect(getPlace()).toBe('GarageRoot/Initial');
});

test.each([
  ['a tab', 'Deals', '', 'Root/Deals'],
  ['a screen of the menu', 'About', '', 'Root/Menu/About'],
  [
    'a screen over the tabs',
    'Home',
    `&params=${JSON.stringify({ screen: 'Over', params: '{"screen":"PlanRoot"}' })}`,
    'PlanRoot/Plan Sign Up',
  ],
  ['nothing that the tab knows', 'Menu', '&params={"screen":"Nowhere"}', 'Root/Menu/Menu'],
  ['what is only for staff', 'AttendantMode', '', 'Root/Home'],
])('a link to %s is followed once someone has signed in', async (_, name, query, place) => {
  const markFollowed = jest.spyOn(incomingLinks, 'markFollowed').mockClear();
  await openApp({ link: linkTo(name, query) });
  await waitFor(() => expect(getPlace()).toBe(place));
  expect(mode.appMode).toBe('Customer');
  // Else it would be followed again once the screens are built anew.
  expect(markFollowed).toHaveBeenCalled();
});

test.each([
  ['its entry', 'About', ''],
  ['the tab', 'Menu', '&params={"screen":"About"}'],
])('a screen of the menu that was opened by a link to %s has the menu below it', async (_, name, query) => {
  await openApp();
  act(() => setUrl(linkTo(name, query)));
  await waitFor(() => expect(getPlace()).toBe('Root/Menu/About'));
  await user.press(screen.getByRole('button', { name: 'More' }));
  await waitFor(() => expect(getPlace()).toBe('Root/Menu/Menu'));
  expect(screen.getByText('Log Out')).toBeTruthy();
});

test.each([
  ['referrals', 'ReferralRoot'],
  ['the rewards club', 'RewardsRoot'],
  ['the menu', 'MenuRoot'],
  ['wash books', 'PrepaidWashesRoot'],
  ['points', 'LoyaltyRewardsRoot'],
  ['gift cards', 'GiftCards'],
])('%s that a link has opened over the tabs can be closed', async (_, route) => {
  await openApp();
  act(() => setUrl(linkTo('Home', `&params=${JSON.stringify({ screen: 'Over', params: `{"screen":"${route}"}` })}`)));
  await waitFor(() => expect(getPlace()).toMatch(route));
  const close = await screen.findByLabelText('Close');
  expect(isInShownHeader(close)).toBe(true);
  await user.press(close);
  expect(getPlace()).toBe('Root/Home');
});

test("a page that a link names opens in the system's browser", async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const page = JSON.stringify({ screen: 'WebPage', params: { title: 'Update Your Card', url: 'https://else.test' } });
  await openApp({ link: linkTo('Deals', `&params=${JSON.stringify({ screen: 'Over', params: page })}`) });
  await waitFor(() => expect(openURL.mock.calls).toEqual([['https://else.test']]));
  expect(getPlace()).toBe('Root/Deals');
});

test('a link that is tapped while the app runs is followed each time', async () => {
  await openApp();
  for (const _ of ['first', 'second']) {
    act(() => outsideNavigate('Root', { screen: 'Home' }));
    act(() => setUrl(linkTo('Deals')));
    expect(getPlace()).toBe('Root/Deals');
  }
});

test('a list of animations that comes late repeats nothing of the start', async () => {
  const release = sandbox.holdNext('get-active-lottie-animations');
  await openApp({ link: linkTo('Deals') });
  await user.press(screen.getByRole('button', { name: 'Home' }));
  await act(async () => release());

  const isOfLogin = ({ body }: { body?: unknown }) => (body as { trigger?: string })?.trigger === EPopupTrigger.Login;
  await waitFor(() => expect(sandbox.requests.some(isOfLogin)).toBe(true));
  await waitFor(() => expect(sandbox.requests.some(({ path }) => path.includes('animations/'))).toBe(true));
  await act(async () => {});
  expect(sandbox.requests.filter(isOfLogin)).toHaveLength(1);
  expect(getPlace()).toBe('Root/Home');
});

test('a link opens a vehicle on another account of the user', async () => {
  const vehicle = { screen: 'EditVehicle', accountId: 'account-7', vehicleId: 311 };
  await openApp({ as: 'family', link: linkTo('Home', `&params=${JSON.stringify(vehicle)}`) });
  await waitFor(() => expect(getPlace()).toBe('GarageRoot/Edit Vehicle'));
  expect(await SecureStoreService.getItemAsync('account-7-selected-vehicle')).toBe('311');
});

test.each([
  ['follows the list of accounts when it comes soon', 9000, 'GarageRoot/Edit Vehicle'],
  ['no longer switches the account after that', 10_000, 'Root/Home'],
])('a link to a vehicle %s', async (_, delay, place) => {
  const release = sandbox.holdNext('user-accounts-overview');
  await openApp({ as: 'family' });
  jest.useFakeTimers();
  const vehicle = { screen: 'EditVehicle', accountId: 'account-7', vehicleId: 311 };
  act(() => setUrl(linkTo('Home', `&params=${JSON.stringify(vehicle)}`)));
  act(() => jest.advanceTimersByTime(delay));
  jest.useRealTimers();

  release();
  // Long enough for a switch to another account.
  await act(() => new Promise(resolve => setTimeout(resolve, 200)));
  await waitFor(() => expect(getPlace()).toBe(place));
});

test('a link to a vehicle that has left the account opens the account alone', async () => {
  const vehicle = { screen: 'EditVehicle', accountId: 'account-7', vehicleId: 301 };
  await openApp({ as: 'family', link: linkTo('Home', `&params=${JSON.stringify(vehicle)}`) });
  const getSelected = () => SecureStoreService.getItemAsync('user-family-zud-last-selected-account');
  await waitFor(async () => expect(await getSelected()).toBe('account-7'));
  await act(async () => {});
  expect(getPlace()).toBe('Root/Home');
});

test('a link is followed for whoever came by it, not for the next one who signs in', async () => {
  const params = JSON.stringify({ screen: 'Over', params: '{"screen":"PlanRoot"}' });
  await openApp({ link: linkTo('Home', `&params=${params}`) });
  await waitFor(() => expect(getPlace()).toBe('PlanRoot/Plan Sign Up'));
  await act(() => auth.logOut());
  await act(() => auth.logIn('family@dunbrisk.test', SAMPLE_PASSWORD));
  await waitFor(() => expect(getPlace()).toBe('Root/Home'));
});

test('a link that is tapped while the vehicle of another is on its way is the one that counts', async () => {
  await SecureStoreService.deleteItemAsync('user-family-zud-last-selected-account');
  await openApp({ as: 'family' });
  const linkToVehicle = (accountId: string, vehicleId: number) =>
    linkTo('Home', `&params=${JSON.stringify({ screen: 'EditVehicle', accountId, vehicleId })}`);
  const loads = () => sandbox.requests.filter(({ path }) => path.endsWith('me-compressed')).length;
  const before = loads();
  const answers = [sandbox.holdNext('me-compressed'), sandbox.holdNext('me-compressed')];
  act(() => setUrl(linkToVehicle('account-7', 311)));
  await waitFor(() => expect(loads()).toBe(before + 1));
  act(() => setUrl(linkToVehicle('account-8', 321)));
  await waitFor(() => expect(loads()).toBe(before + 2));

  for (const arrive of answers) await act(async () => arrive());
  await waitFor(() => expect(getPlace()).toBe('GarageRoot/Edit Vehicle'));
});

test.each([
  ['are taken on into the attendant app', '', 'Attendant', 'Root/Home'],
  ['stay where a link has led them', linkTo('Deals'), 'Customer', 'Root/Deals'],
])('where the tenant wants staff in the attendant app, they %s', async (_, link, appMode, place) => {
  sandbox.data.attendantMode.configuration.auto_nav_to_attendant_mode_on_login = true;
  await openApp({ as: 'lead', link });
  await waitFor(() => expect(mode.appMode).toBe(appMode));
  expect(getPlace()).toBe(place);
});

test('a stored page is opened once, and keeps staff in the customer app', async () => {
  sandbox.data.attendantMode.configuration.auto_nav_to_attendant_mode_on_login = true;
  await SecureStoreService.setItemAsync(SECURE_STORE_KEYS.INITIAL_PAGE_KEY, 'Deals');
  await openApp({ as: 'lead' });
  expect(getPlace()).toBe('Root/Deals');
  expect(mode.appMode).toBe('Customer');
  expect(await SecureStoreService.getItemAsync(SECURE_STORE_KEYS.INITIAL_PAGE_KEY)).toBeUndefined();
});
