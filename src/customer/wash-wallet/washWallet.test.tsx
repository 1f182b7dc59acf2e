import { inDays } from '@sandbox/data/inDays';
import { describeRemoteWash, type SandboxRemoteWash } from '@sandbox/washes/checkouts';
import { describeOffers } from '@sandbox/washes/offers';
import { storedWash } from '@sandbox/washes/walletWashes';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { MONONA, placePhone } from '@test/phoneLocation';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { toDisplayDate } from '@/common';
import { useOnChange } from '@/core';
import { WashWalletScreenCustomerApp } from '@/customer/wash-tab/find-location/WashWalletScreenCustomerApp';
import { WashScreen } from '@/customer/wash-tab/WashScreen';
import { RwThankYouForPurchase } from '@/customer/wash-wizard/endings/RwThankYouForPurchase';
import { useWashWizardSession } from '@/customer/wash-wizard/WashWizardSessionContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import { openMapsApplication } from '@/sdk/maps-application';

jest.mock('@/sdk/maps-application', () => ({ openMapsApplication: jest.fn(async () => {}) }));
const NOWHERE = { latitude: 0, longitude: 0 };

let startOver: () => void;

function Wallet() {
  const { initializeSession, checkoutSessionId } = useWashWizardSession();
  const { userLocation } = useLocationContext();
  const { selectedVehicle } = useGarageContext();

  const isLocated = !!userLocation && !!selectedVehicle;
  useOnChange(() => {
    startOver = () => initializeSession('2');
    if (isLocated) initializeSession('1');
  }, [isLocated]);

  return checkoutSessionId && <WashWalletScreenCustomerApp />;
}

/** Opens the washes of the type "Shine". */
async function openShines(as: string) {
  render(<Wallet />, { wrapper: inCustomerApp(as) });
  await press(/^Shine, /);
  await screen.findByText(/^You have/);
}

/** A wash that was bought away from the site. */
function addRemoteWash(userId: string, more: Partial<SandboxRemoteWash> = {}) {
  const washType = describeOffers(sandbox.data, 'site-2').find(({ name }) => name === 'Shine');
  if (!washType) throw new Error('"Shine" is no longer sold.');
  const created = new Date().toISOString();
  sandbox.data.remoteWashes.push({
    ...{ id: 9, userId, washType, created, locationExtId: 'site-2', addOns: [], vehicleId: null },
    ...more,
  });
}

const pressWash = async () => pressText('Shine');
const getBody = (path: string) => sandbox.requests.findLast(request => request.path.endsWith(path))?.body;
const expectCode = (params: object) =>
  waitFor(() =>
    expect(getRoute()).toMatchObject(['WashWizard', { state: { routes: [{ name: 'GeneratedCode', params }] } }]),
  );
const expectNothingRedeemed = () => expect(sandbox.data.activities).toEqual([]);

test('the washes of a type stand in the order in which they expire', async () => {
  sandbox.data.storedWashes = [
    storedWash(1, 'user-new', 2),
    storedWash(2, 'user-new', 2, 31),
    storedWash(3, 'user-new', 2, 29),
    storedWash(4, 'user-new', 4),
  ];
  await openShines('new');
  expect(screen.getByText('You have 3 washes available!')).toBeOnTheScreen();
  const [soon, later] = [29, 31].map(days => `Expires ${toDisplayDate(inDays(days))}`);
  expect(screen.getAllByText(/^(EXPIRING|Expires|Purchased)/).map(({ props }) => props.children)).toEqual([
    'EXPIRING SOON',
    expect.stringMatching(/^Purchased/),
    soon,
    expect.stringMatching(/^Purchased/),
    later,
    expect.stringMatching(/^Purchased/),
  ]);
});

test('nobody is sold a wash for long because their wallet could not be read at first', async () => {
  sandbox.failNext('get-balance-by-wash-type', 500);
  render(<WashScreen />, { wrapper: inCustomerApp('family') });
  expect(await screen.findByRole('button', { name: 'Shine, 2 Washes Available' })).toBeOnTheScreen();
});

test('washes that can not be loaded are not said to be none', async () => {
  sandbox.data.storedWashes = [storedWash(1, 'user-new', 2)];
  sandbox.failNext('get-washes-by-wash-type', 500);
  render(<Wallet />, { wrapper: inCustomerApp('new') });
  await press('Shine, 1 Wash Available');
  await press('Try again');
  expect(await screen.findByText('You have 1 wash available!')).toBeOnTheScreen();
});

describe('without a free wash, at a site', () => {
  test('a stored wash becomes a code', async () => {
    sandbox.data.storedWashes = [storedWash(1, 'user-new', 2)];
    await openShines('new');
    await pressWash();
    await expectCode({ storedWashId: 1 });
    expect(getBody('initiate-checkout')).toMatchObject({ locationExtId: 'site-2', washTypeId: 2, vehicleId: 101 });
  });

  test('a remote wash becomes a code, or the reason is said', async () => {
    addRemoteWash('user-new');
    await openShines('new');
    sandbox.failNext('validate-and-redeem', 500);
    await pressWash();
    expect(await screen.findByText('Something went wrong. Please contact support.')).toBeOnTheScreen();
    await press('Close');
    await pressWash();
    await expectCode({ remoteWashId: 9 });
    expect(getBody('validate-and-redeem')).toMatchObject({ locationExtId: 'site-2', checkoutId: 9, vehicleId: 101 });
  });

  test('a wash that was used on another phone is gone after the refusal', async () => {
    sandbox.data.storedWashes = [storedWash(1, 'user-new', 2)];
    await openShines('new');
    sandbox.data.storedWashes = [];
    sandbox.failNext('initiate-checkout', 400);
    await pressWash();
    await screen.findByText(/trouble generating a wash code/);
    await press('Close');
    await waitFor(() => expect(screen.queryByText('Shine')).not.toBeOnTheScreen());
  });

  test('a wash that the site lacks is looked for again', async () => {
    sandbox.data.storedWashes = [storedWash(1, 'user-new', 2)];
    const [offer] = sandbox.data.washTypes.find(({ id }) => id === 2)?.locationWashTypes.splice(1, 1) ?? [];
    await openShines('new');
    await pressWash();
    const asked = sandbox.requests.length;
    await press('Retry');
    await waitFor(() => expect(sandbox.requests.length).toBeGreaterThan(asked));
    expect(await screen.findByText('This site does not have this wash.')).toBeOnTheScreen();
    if (offer) sandbox.data.washTypes.find(({ id }) => id === 2)?.locationWashTypes.push(offer);
    await press('Retry');
    await expectCode({ storedWashId: 1 });
  });

  test('a closed site redeems nothing', async () => {
    sandbox.data.storedWashes = [storedWash(1, 'user-new', 2)];
    for (const site of sandbox.data.sites) site.prevent_wash_redemption_when_closed = true;
    const hours = sandbox.data.tables.kioskAutomation ?? [];
    for (const row of hours) for (const key of Object.keys(row)) if (key.endsWith('_time')) row[key] = '00:00:00';
    await openShines('new');
    await pressWash();
    expect(await screen.findByText('This site is closed at the moment.')).toBeOnTheScreen();
    expectNothingRedeemed();
  });
});

describe('with a free wash', () => {
  test('a stored wash is kept', async () => {
    sandbox.data.storedWashes = [storedWash(1, 'user-member', 2)];
    await openShines('member');
    await pressWash();
    expect(
      await screen.findByText(/To redeem your membership wash on your .+, MBR201, click 'Continue'/),
    ).toBeVisible();
    await press('Continue');
    await waitFor(() => expect(getRoute()).toMatchObject(['Root', { params: { screen: 'SelectService' } }]));
    expectNothingRedeemed();
  });

  test('a paid remote wash is spent only when the customer says so', async () => {
    addRemoteWash('user-member');
    await openShines('member');
    await pressWash();
    expect(await screen.findByRole('button', { name: 'Use my free wash' })).toBeVisible();
    expectNothingRedeemed();
    await press('Proceed with this wash');
    await expectCode({ remoteWashId: 9 });
  });

  test('a wash of the membership of another vehicle is redeemed with that vehicle', async () => {
    addRemoteWash('user-family', { vehicleId: 302, subscriptionId: 'sub_1' });
    sandbox.data.storedWashes = [];
    await openShines('family');
    await pressWash();
    expect(await screen.findByText(/^This wash is for your .+, FAM302\. Are you in it\?$/)).toBeVisible();
    expectNothingRedeemed();
    await press('I am in this vehicle');
    await expectCode({ remoteWashId: 9 });
    expect(getBody('validate-and-redeem')).toMatchObject({ vehicleId: 302 });
    // From now on it is the selected one.
    await waitFor(() => expect(getBody('get-wash-wizard-data/site-2')).toMatchObject({ vehicleId: 302 }));
  });
});

test.each([
  ['is redeemed when they come to one', false],
  ['is kept when they have started over on the way', true],
])('the stored wash of a customer at no site %s', async (_, startsOver) => {
  placePhone(NOWHERE);
  sandbox.data.storedWashes = [storedWash(1, 'user-new', 2)];
  await openShines('new');
  await pressWash();
  expect(await screen.findByText('You are not at one of our sites yet.')).toBeOnTheScreen();
  await press('Retry');
  expect(await screen.findByText('Your wash waits for you')).toBeOnTheScreen();
  expectNothingRedeemed();

  if (startsOver) act(() => startOver());
  placePhone(MONONA);
  if (!startsOver) return expectCode({ storedWashId: 1 });
  await act(() => new Promise(resolve => setTimeout(resolve, 200)));
  expectNothingRedeemed();
});

describe('a wash that was bought for one site', () => {
  const CAPITOL = { latitude: 43.1012, longitude: -89.3521 };

  /** On the road, and in the wash tab itself, which follows the customer. */
  async function waitOnTheRoad() {
    placePhone(NOWHERE);
    addRemoteWash('user-new');
    render(<WashScreen />, { wrapper: inCustomerApp('new') });
    await press(/^Shine, /);
    await pressWash();
    await press('Retry');
  }

  test('is redeemed when the customer comes there', async () => {
    await waitOnTheRoad();
    placePhone(MONONA);
    await expectCode({ remoteWashId: 9 });
  });

  test.each([
    ['is kept', 'Keep it', 0],
    ['is redeemed if they say so', 'Use it here', 1],
  ])('%s when they pass another one', async (_, answer, codes) => {
    await waitOnTheRoad();
    placePhone(CAPITOL);
    expect(await screen.findByText(/^This wash is for Monona Shore\. You are at Capitol East\./)).toBeOnTheScreen();
    expectNothingRedeemed();
    await press(answer);
    await waitFor(() => expect(sandbox.data.activities).toHaveLength(codes));
  });
});

/** Redeems a wash that was just bought away from its site. */
async function openBoughtWash() {
  addRemoteWash('user-new');
  const [wash] = sandbox.data.remoteWashes;
  const params = wash && describeRemoteWash(wash);
  render(<RwThankYouForPurchase />, { wrapper: inCustomerApp('new', { params }) });
  await press('Redeem Now');
}

test('who has just bought a wash on the road is shown the way to its site', async () => {
  placePhone(NOWHERE);
  await openBoughtWash();
  await press('Get Directions');
  await waitFor(() => expect(openMapsApplication).toHaveBeenCalledWith('6402 Monona Dr, Madison, WI 53716'));
  expectNothingRedeemed();
});

test.each([
  ['is only known about', () => placePhone(NOWHERE, { isApproximate: true }), /^Turn on precise location/],
  ['is refused to the app', () => placePhone(MONONA, { isRefused: true }), /^Allow the app your location/],
  ['is switched off', () => placePhone(undefined), /^Location is switched off/],
])('whose position %s redeems nothing, and reads what to change', async (_, hide, text) => {
  hide();
  await openBoughtWash();
  expect(await screen.findByText(text)).toBeOnTheScreen();
  expectNothingRedeemed();
});
