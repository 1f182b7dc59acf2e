import { issueCode } from '@sandbox/washes/washCodes';
import { inAttendantApp } from '@test/inAttendantApp';
import { inCustomerApp } from '@test/inCustomerApp';
import { findUnusableControls, isInView } from '@test/layout/findUnusableControls';
import type { Size } from '@test/layout/layOut';
import { FITCHBURG, HILLDALE, placePhone } from '@test/phoneLocation';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, View } from 'react-native';
import { Screen } from 'react-native-screens';
import { AttendantAppNavigator } from '@/attendant/navigation/AttendantAppNavigator';
import { EInteriorServiceTunnelSessionStatusId } from '@/common';
import { RootNavigator } from '@/customer/navigation/RootNavigator';

/** What is pressed, or done. */
type Step = string | RegExp | (() => unknown);

const CAR = [/Session Management/, /Nora N\./];
const WASH = ['Get A Wash', 'Pay Per Wash', 'Exterior Cleaning'];
const WITH_CODE_ON_THE_ROAD = () => {
  sandbox.data.branding.generalInformation.show_wash_code_until_wash_complete = false;
  issueCode(sandbox.data, { userId: 'user-member', locationId: 'site-2', washTypeId: 2 });
  placePhone({ latitude: 43.14, longitude: -89.36 });
};

const WITH_AN_OVERDUE_PLAN = () => {
  const vehicles = sandbox.data.accounts.flatMap(account => account.vehicles);
  for (const { subscription } of vehicles) if (subscription) subscription.status = 'past_due';
};

const WITHOUT_CODES = () => {
  sandbox.data.codesLeft = {};
};
const WITHOUT_DEALS = () => sandbox.failAlways('deals/get-deals-on-user', 500);

/** Who is signed in, what they press from their home on, and a button that they come for. */
const SCREENS: [screen: string, as: string, way: Step[], button: string | RegExp][] = [
  ["the staff's home", 'attendant', [], /Reports/],
  ['the lanes', 'attendant', [/Session Management/], 'Capture, Lane 1'],
  ["a car's home", 'attendant', CAR, 'Bail Out'],
  ['the washes at the lane', 'attendant', [...CAR, 'Select Wash'], /^Mirror/],
  [
    'the checkout at the lane',
    'attendant',
    [...CAR, 'Select Wash', /^Shine/, 'No, Single Wash', /Skip/],
    /^(Checkout|Pay)/,
  ],
  ['the products', 'attendant', [/Product Sales/], 'View Cart'],
  ['the scorecard', 'attendant', [/Daily Scorecard/], 'Home'],
  ['the home', 'member', [], 'Get A Wash'],
  ['the wash tab', 'member', ['Wash'], 'Exterior Cleaning'],
  ['the choice of a site above an unused code', 'member', [WITH_CODE_ON_THE_ROAD, 'Wash'], 'View Unused Code'],
  ['the garage', 'member', ['Garage'], 'Add New'],
  ['the plans', 'new', ['Become a Member'], 'Shine Select Plan'],
  ['the washes', 'new', WASH, /^Mirror/],
  ['the checkout', 'new', [...WASH, /^Shine/, /Skip/], 'Checkout'],
  ['the wallet', 'family', ['More', /Wallet/], 'View Wallet History'],
  ['the loyalty rewards', 'family', ['More', /Rewards/], 'Redeem A Wash on Us'],
  ['"Terms & Help"', 'family', ['More', /Terms & Help/], 'Need Assistance?'],
];

const AT_FITCHBURG = () => placePhone(FITCHBURG);
const SEARCH = () => fireEvent.changeText(screen.getByLabelText('Email, Phone No. or Name'), 'Marcus');
/** The tab of the search has the name of its field. */
const ENTER_PLATE = () => fireEvent.changeText(screen.getAllByLabelText('License Plate').at(-1) as never, 'MBR201');

/** What people come for, and find there without scrolling. */
const AT_ONCE: typeof SCREENS = [
  ["a car's home", 'attendant', CAR, 'Select Wash'],
  ["an interior car's home", 'attendant', [AT_FITCHBURG, /Interior Services/, /Fay M./], 'Sell Interior'],
  [
    'the cars for the interior line',
    'attendant',
    [AT_FITCHBURG, /Interior Services/, 'Add Vehicle, Interior Lane 2'],
    'Purchase Interior',
  ],
  ['the account of a customer', 'attendant', [/Look Up Existing Customer/, SEARCH, /Marcus/], 'Start a Wash'],
  ['the wash tab', 'new', ['Wash'], 'Become a Member'],
  ['the form of a new car', 'new', ['Garage', 'Add New'], 'Add'],
  ['the PIN pad', 'attendant', ['Switch attendant'], '0'],
  ['the sites to jump to', 'lead', [/jump to another location/], /^03 /],
  [
    'the quantity of a wash book',
    'attendant',
    [/Wash Books/, 'Purchase New Physical Wash Book', /Shine Ten Pack/],
    'Increase Promotion Quantity',
  ],
];

describe.each([
  ['phone', { width: 360, height: 740 }],
  ['tablet', { width: 1180, height: 820 }],
  // Of its height the system's bars take some.
  ['small tablet', { width: 1024, height: 600 - 48 }],
])('on a %s all can be pressed', (_, window) => {
  beforeEach(() => {
    Dimensions.set({ window: { ...window, scale: 2, fontScale: 1 } });
    jest.spyOn(console, 'warn').mockImplementation(() => {});
  });

  test.each(SCREENS)('in %s', async (_, as, way, button) => {
    await open(as, way, window);
    await screen.findByRole('button', { name: button });
    expect(await findUnusableControls(window)).toEqual([]);
  });

  test.each(AT_ONCE)('in %s without scrolling', async (_, as, way, button) => {
    await open(as, way, window);
    expect(await isInView(await screen.findByRole('button', { name: button }), window)).toBe(true);
  });
});

const STAFF = ['attendant', 'lead'];

async function open(as: string, way: Step[], window: Size) {
  sandbox.lane.arrive('new');
  sandbox.lane.arrive('family', 'site-4', {
    interiorServiceStatusId: EInteriorServiceTunnelSessionStatusId.Pending,
    interiorServiceStatusModified: new Date().toISOString(),
  });
  if (STAFF.includes(as)) render(<AttendantAppNavigator />, { wrapper: inAttendantApp(as, { window }) });
  else render(<RootNavigator />, { wrapper: inCustomerApp(as, { window }) });
  for (const step of way) await (typeof step === 'function' ? step() : press(step));
}

/** What is higher than a small phone then. */
const IN_LARGE_LETTERS: typeof SCREENS = [
  [
    'a customer who is found by their plate',
    'attendant',
    [/Look Up Existing Customer/, 'License Plate', ENTER_PLATE],
    /Marcus Ember/,
  ],
  ['an overdue plan', 'member', [WITH_AN_OVERDUE_PLAN, 'Garage', /^Edit/, /Payment Failed/], 'Retry Payment'],
  ['a saved card', 'member', ['More', 'My Settings', 'Manage Payment Methods', /Mastercard/], /^Remove/],
  [
    'a site without codes',
    'member',
    [WITHOUT_CODES, 'Wash', 'Exterior Cleaning', /^Gloss/, /Skip/],
    'Need Assistance?',
  ],
  ['what could not be loaded', 'member', [WITHOUT_DEALS, 'Deals'], 'Try again'],
  [
    'the cash of a kiosk',
    'lead',
    [() => placePhone(HILLDALE), 'Cash Management', /^Tunnel Kiosk/, 'Cash Actions'],
    'Cash Reconciliation',
  ],
];

test.each(IN_LARGE_LETTERS)('with the largest letters all can be pressed for %s', async (_, as, way, button) => {
  const window = { width: 320, height: 568, fontScale: 3 };
  Dimensions.set({ window: { ...window, scale: 2 } });
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  await open(as, way, window);
  await screen.findByRole('button', { name: button });
  expect(await findUnusableControls(window)).toEqual([]);
});

test('a button behind the tab bar counts as out of reach', async () => {
  const add = <View role="button" accessible accessibilityLabel="Add New" style={{ marginTop: 670, height: 56 }} />;
  render(<Screen style={{ height: 680 }}>{add}</Screen>);
  expect(await findUnusableControls({ width: 360, height: 740 })).toEqual(['"Add New" is out of reach']);
});
