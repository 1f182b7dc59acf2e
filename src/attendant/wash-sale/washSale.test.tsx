import { createInvoice } from '@sandbox/billing/invoices';
import { beginDay } from '@sandbox/cash/cashSales';
import { changeSession, type SandboxTunnelSession } from '@sandbox/lane/tunnelSessions';
import { storedWash } from '@sandbox/washes/walletWashes';
import { issueCode, setStatus } from '@sandbox/washes/washCodes';
import { getRoute } from '@test/getRoute';
import { inAttendantApp } from '@test/inAttendantApp';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, render, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ServeOptions } from '@/attendant/acting-for/Served';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useRemoveVehicleAttendantApp } from '@/attendant/acting-for/useRemoveVehicleAttendantApp';
import { AttendantWizardCodeScreen } from '@/attendant/codes/AttendantWizardCodeScreen';
import { useAddVehicleActionsTryLinkSessionAttendantWizard } from '@/attendant/sessions/vehicles/useAddVehicleActionsTryLinkSessionAttendantWizard';
import {
  EAttendantModeWizardRetailWashApproach as EApproach,
  EInteriorServiceTunnelSessionStatusId,
  EMobileUserActivityStatusId,
  ETunnelSessionStatusId,
} from '@/common';
import { navigationRef, wait } from '@/core';
import { useStripeTerminalContext } from '@/features/card-reader/StripeTerminalContext';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { operations } from '@/sdk/card-reader/standInReader';
import { AttendantWizardRetailWashCheckoutScreen } from './AttendantWizardRetailWashCheckoutScreen';
import { AttendantWizardSelectAddOnsScreen } from './AttendantWizardSelectAddOnsScreen';
import { useFetchCashDrawerByLane } from './checkout/useFetchCashDrawerByLane';
import { SelectWashScreenRouter } from './SelectWashScreenRouter';

let wash: ReturnType<typeof useGetWashContext>;
let serving: ReturnType<typeof useServed>;
let terminal: ReturnType<typeof useStripeTerminalContext>;
let cars: ReturnType<typeof useAddVehicleActionsTryLinkSessionAttendantWizard> &
  ReturnType<typeof useRemoveVehicleAttendantApp>;

/** The steps of a sale below each other, each as soon as it has something to show. */
function Sale() {
  wash = useGetWashContext();
  serving = useServed();
  terminal = useStripeTerminalContext();
  cars = { ...useAddVehicleActionsTryLinkSessionAttendantWizard(), ...useRemoveVehicleAttendantApp() };
  const { washSelections, amountDue } = wash;
  return (
    <>
      <SelectWashScreenRouter />
      {washSelections.washType && <AttendantWizardSelectAddOnsScreen />}
      {amountDue && <AttendantWizardRetailWashCheckoutScreen />}
    </>
  );
}

/** As after a scan: the site's washes are known by then. */
function SelectOnceLoaded() {
  const { loading, washData } = useGetWashContext();
  return washData && !loading && <SelectWashScreenRouter />;
}

async function open(serves: string | undefined, options: ServeOptions = {}, approach = EApproach.GuestOnly) {
  sandbox.data.attendantMode.configuration.attendant_mode_wizard_retail_wash_approach = approach;
  sandbox.data.billing.taxPercent = 0;
  const params = { checkoutId: 1 };
  render(<Sale />, { wrapper: inAttendantApp('attendant', { serving: serves, params, ...options }) });
  await screen.findByRole('button', { name: /Shine/ });
}

/** The step that the choice leads to lies below too. */
async function choose(name: RegExp) {
  await press(name);
  if (getRoute()[0] !== 'Here') act(() => navigationRef.goBack());
}
const findCalls = (name: string) => sandbox.requests.filter(({ path }) => path.endsWith(name));
const findOrders = () => findCalls('initiate-checkout');

test('another wash goes without what was chosen for the one before', async () => {
  await open('user-guest');
  await choose(/^Shine,/);
  act(() => wash.mergeWashSelections({ storedWashId: 71, addOns: wash.addOnData.availableAddOns?.slice(0, 1) }));
  await choose(/^Gloss,/);
  expect(wash.washSelections).toMatchObject({
    washType: { name: 'Gloss' },
    addOns: undefined,
    storedWashId: undefined,
  });
});

test("staff see which wash is the member's before any is selected, and sell no upgrade to it", async () => {
  await open('user-member', { vehicleId: 201 });
  expect(await screen.findByRole('button', { name: 'Gloss, Included With Plan', selected: false })).toBeOnTheScreen();
  await choose(/^Shine,/);
  await screen.findByRole('button', { name: /^Tire Shine/ });
  expect(screen.queryByRole('button', { name: /^Gloss instead/ })).toBeNull();
});

test('a member who has one wash to choose from is led on once, and can go back', async () => {
  sandbox.data.washTypes = sandbox.data.washTypes.filter(({ name }) => name === 'Shine');
  render(<SelectWashScreenRouter />, {
    wrapper: inAttendantApp('attendant', { serving: 'user-member', vehicleId: 201 }),
  });
  await waitFor(() => expect(getRoute()).toMatchObject(['AttendantWizard', { screen: 'SelectAddOns' }]));
  await act(async () => navigationRef.goBack());
  expect(getRoute()[0]).toBe('Here');
  await press(/Shine/);
  expect(getRoute()).toMatchObject(['AttendantWizard', { screen: 'SelectAddOns' }]);
});

test('the drawer of a lane is found also where the ids of lanes are numbers', async () => {
  const drawer = sandbox.data.cashDrawers.find(({ location_id, lane }) => location_id === 'site-2' && lane);
  Object.assign(drawer ?? {}, { lane: { id: 21 } });
  const { result } = renderHook(() => useFetchCashDrawerByLane('21'), { wrapper: inAttendantApp() });
  await waitFor(() => expect(result.current?.cashDrawer?.id).toBe(drawer?.id));
});

test('a promotion for the only wash of the site chooses it', async () => {
  sandbox.data.washTypes = sandbox.data.washTypes.filter(({ name }) => name === 'Shine');
  const params = { initialPromoCode: 'SHINE', validForWashTypeIds: [2] };
  render(<SelectOnceLoaded />, { wrapper: inAttendantApp('attendant', { serving: 'user-guest', params }) });
  await waitFor(() => expect(getRoute()[0]).toBe('AttendantWizard'));
});

test.each([
  ['as the guest', EApproach.GuestOnly, 1, 'Here'],
  ['after they have got an account', EApproach.AccountCreationOnly, 0, 'RetailWashCreateCustomer'],
  ['not at all', EApproach.NoRetail, 0, 'Home'],
])('whoever comes without an account buys %s', async (_, approach, orders, screenName) => {
  await open(undefined, {}, approach);
  await choose(/^Shine,/);
  await press(/Skip/);
  await waitFor(() => expect(findOrders()).toHaveLength(orders));
  const [name, params] = getRoute();
  if (approach !== EApproach.GuestOnly)
    expect([name, params]).toMatchObject(['AttendantWizard', { screen: screenName }]);
  for (const { headers } of findOrders()) expect(headers).toMatchObject({ 'zud-user-id-impersonate': 'user-guest' });
});

test('the phone of a customer without an account is asked for once in the whole sale', async () => {
  const { id: sessionId } = sandbox.lane.arrive({ plate: 'XYZ789' }, 'site-2', { contactId: '901' });
  await open('user-guest', { sessionId });
  await choose(/^Shine,/);
  await screen.findByRole('button', { name: /Skip/ });
  expect(sandbox.requests.filter(({ path }) => path.endsWith('query/contact'))).toHaveLength(1);
});

test('a free wash whose answer is lost is handed over, and not ordered once more for money', async () => {
  await open('user-member', { vehicleId: 201 });
  await choose(/^Shine,/);
  sandbox.loseNext('initiate-checkout');
  await press(/Skip/);
  await waitFor(() => {
    const params = { code: sandbox.data.activities[0]?.code };
    expect(getRoute()[1]).toMatchObject({ state: { routes: [{ name: 'Home' }, { name: 'GenerateCode', params }] } });
  });
});

test('a code that is found after its answer was lost is not opened once somebody else is served', async () => {
  await open('user-member', { vehicleId: 201 });
  await choose(/^Shine,/);
  sandbox.loseNext('initiate-checkout');
  const release = sandbox.holdNext('get-incomplete-activity');
  await choose(/Skip/);
  const isSearched = () => sandbox.requests.some(({ path }) => path.endsWith('get-incomplete-activity'));
  await waitFor(() => expect(isSearched()).toBe(true));
  act(() => serving.serve({ userId: 'user-new' }));
  const before = getRoute();
  await act(async () => release());
  await act(() => wait(100));
  expect(getRoute()).toEqual(before);
});

test('the answer for a customer who has gone leads nowhere, and nobody is to pay it', async () => {
  await open('user-new');
  await choose(/^Shine,/);
  const release = sandbox.holdNext('initiate-checkout');
  await choose(/Skip/);
  await waitFor(() => expect(findOrders()).toHaveLength(1));
  act(() => serving.serve({ userId: 'user-guest' }));
  const before = getRoute();

  await act(async () => release());
  await waitFor(() => expect(sandbox.data.invoices.at(-1)?.status).toBe('deleted'));
  expect(getRoute()).toEqual(before);
  expect(wash.amountDue).toBeUndefined();
});

/** A wash for somebody new, by a card that is being charged then. */
async function payWithReader(sessionId?: string) {
  await open('user-new', { vehicleId: 101, sessionId });
  await payShine();
}

async function payShine() {
  await choose(/^Shine,/);
  await choose(/^Skip/);
  await act(() => terminal.initializeTerminal());
  await act(() => terminal.connectReader({ serialNumber: 'STRM1' }, 'tml_1'));
  await press('Pay with card');
  await pressText('Tap a card');
}

test('a wash that is paid when staff have gone on to the next car shows that customer nothing of the sale', async () => {
  const release = sandbox.holdNext('finalize-terminal-invoice');
  await payWithReader();
  await waitFor(() => expect(sandbox.charges).toHaveLength(1));
  act(() => serving.serve({ userId: 'user-member' }, { vehicleId: 201 }));
  await act(async () => release());

  await screen.findByText('A paid wash is ready');
  expect(getRoute()[0]).toBe('Here');
  expect(sandbox.data.activities).toMatchObject([{ mobile_user__r__external_id__c: 'user-new' }]);
});

test('the code of a paid wash that comes late is not opened for the customer who is served by then', async () => {
  const release = sandbox.holdNext('validate-and-redeem');
  await payWithReader();
  await waitFor(() => expect(sandbox.requests.some(({ path }) => path.endsWith('validate-and-redeem'))).toBe(true));
  act(() => serving.serve({ userId: 'user-member' }, { vehicleId: 201 }));
  const before = getRoute();
  await act(async () => release());
  await waitFor(() => expect(sandbox.data.activities).toHaveLength(1));
  await act(() => wait(100));
  expect(getRoute()).toEqual(before);
});

test('staff read that a wash is paid for which the site has no code', async () => {
  sandbox.data.codesLeft = {};
  const release = sandbox.holdNext('validate-and-redeem');
  await payWithReader();
  await screen.findByText('Your payment went through');
  release();
  await waitFor(() => expect(getRoute()).toMatchObject(['AttendantWizard', { screen: 'GenerateCode' }]));
  const [, { params }] = getRoute() as [string, { params: object }];
  screen.unmount();
  render(<AttendantWizardCodeScreen />, { wrapper: inAttendantApp('attendant', { serving: 'user-new', params }) });
  expect(await screen.findByText(/The wash is paid/)).toBeVisible();
});

test('a car that the sale has added stays with its customer once its wash is paid, also when the code never came', async () => {
  await open('user-new');
  await act(() => cars.addVehicle(undefined, () => {}));
  const getGarage = () => sandbox.data.accounts.find(({ holderId }) => holderId === 'user-new')?.vehicles;
  expect(getGarage()).toHaveLength(2);
  sandbox.failAlways('validate-and-redeem', 500);
  await payShine();
  await waitFor(() => expect(findCalls('validate-and-redeem')).not.toEqual([]));
  await act(() => cars.removeSkippedVehicleInStorage());
  expect(getGarage()).toHaveLength(2);
});

test('while an earlier card is being charged, staff can leave the order of the next car', async () => {
  const release = sandbox.holdNext('finalize-terminal-invoice');
  await payWithReader();
  await waitFor(() => expect(sandbox.charges).toHaveLength(1));
  act(() => serving.serve({ userId: 'user-guest' }));
  await choose(/^Gloss,/);
  await press(/^Skip/);
  await screen.findByText('Finishing an Earlier Payment', {}, { timeout: 4000 });
  await press('Home');
  expect(getRoute()).toMatchObject(['AttendantWizard', { screen: 'Home' }]);
  act(() => serving.serve({ userId: 'user-guest' }));
  await act(async () => release());
  await screen.findByText('A paid wash is ready');
  expect(findOrders()).toHaveLength(1);
});

test('staff read what has become of an earlier payment while the next order goes on', async () => {
  const release = sandbox.holdNext('finalize-terminal-invoice');
  await payWithReader();
  await waitFor(() => expect(sandbox.charges).toHaveLength(1));
  act(() => serving.serve({ userId: 'user-guest' }));
  await choose(/^Gloss,/);
  const releaseOrder = sandbox.holdNext('initiate-checkout');
  await press(/^Skip/);
  await act(async () => release());
  await waitFor(() => expect(findOrders()).toHaveLength(2));
  await act(async () => releaseOrder());
  expect(await screen.findByText('A paid wash is ready')).toBeVisible();
});

test('an invoice is not ended before its card has been charged, also when staff have gone on', async () => {
  const { confirmPaymentIntent } = operations;
  let release = () => {};
  const charge = jest.spyOn(operations, 'confirmPaymentIntent').mockImplementation(async payment => {
    await new Promise<void>(resolve => {
      release = resolve;
    });
    return confirmPaymentIntent(payment);
  });
  await payWithReader();
  await waitFor(() => expect(charge).toHaveBeenCalled());
  act(() => serving.serve({ userId: 'user-member' }, { vehicleId: 201 }));
  // Time enough for whoever doesn't wait for the charge.
  await act(() => wait(300));
  await act(async () => release());

  await screen.findByText('A paid wash is ready');
  expect(sandbox.requests.filter(({ path }) => path.endsWith('finalize-terminal-invoice'))).toHaveLength(1);
  charge.mockRestore();
});

test.each([
  ['a wash', EInteriorServiceTunnelSessionStatusId.None, 'Home'],
  ['a cleaning inside', EInteriorServiceTunnelSessionStatusId.Pending, 'InteriorHome'],
])(
  'a reader that has waited all night charges nobody for the sale to a car that came for %s',
  async (_, interiorServiceStatusId, home) => {
    const car = sandbox.lane.arrive('new', 'site-2', { interiorServiceStatusId });
    await open('user-new', { vehicleId: 101, sessionId: car.id });
    await choose(/^Shine,/);
    await choose(/^Skip/);
    await act(() => terminal.initializeTerminal());
    await act(() => terminal.connectReader({ serialNumber: 'STRM1' }, 'tml_1'));
    await press('Pay with card');
    const card = await screen.findByText('Tap a card');
    const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 9 * 60 * 60 * 1000);
    await userEvent.press(card);

    expect(await screen.findByText(/This checkout was open for so long/)).toBeOnTheScreen();
    expect(getRoute()).toMatchObject(['AttendantWizard', { screen: home }]);
    expect(screen.queryByText('Tap a card')).toBeNull();
    now.mockRestore();
    screen.unmount();
    await waitFor(() => expect(sandbox.data.invoices).toMatchObject([{ status: 'deleted' }]));
    expect(sandbox.charges).toEqual([]);
  },
);

describe('several tablets at one car', () => {
  afterEach(() => void jest.useRealTimers());

  /** Somebody new stands at the gate, and is asked to pay for a wash. */
  async function reachCheckout() {
    const car = sandbox.lane.arrive('new');
    await open('user-new', { vehicleId: 101, sessionId: car.id });
    await choose(/^Shine,/);
    await choose(/^Skip/);
    await screen.findByRole('button', { name: 'Pay with card' });
    return car;
  }

  /** The customer has given $20 for the wash. */
  async function reachCheckoutWithCash() {
    for (const drawer of sandbox.data.cashDrawers) beginDay(sandbox.data, drawer);
    const car = await reachCheckout();
    await press('Pay with cash');
    await pressText('Counter Drawer');
    await userEvent.type(await screen.findByLabelText('Cash Received'), '20');
    await press('Tender Cash');
    await screen.findByText('Change For Customer');
    return car;
  }

  /** On another tablet. */
  function washElsewhere(car: SandboxTunnelSession, { place = 'activityId', isPaid = false } = {}) {
    const invoiceId = isPaid ? createInvoice(sandbox.data, car.userId, []).id : undefined;
    const sold = issueCode(sandbox.data, { userId: car.userId, locationId: 'site-2', washTypeId: 3, invoiceId });
    changeSession(sandbox.data, car, { [place]: sold?.external_id__c });
    return sold;
  }

  test('a car that was sold a wash meanwhile pays for no other one, unless staff say so, who are asked once', async () => {
    const car = await reachCheckout();
    washElsewhere(car);
    await press('Pay with card');
    await press('Capture Card Manually');
    await screen.findByText(/already has Gloss/);
    await press('Cancel');
    await waitFor(() => expect(getRoute()).toMatchObject(['AttendantWizard', { screen: 'Home' }]));
    expect(screen.queryByText('Pay $14.00')).toBeNull();

    act(() => navigationRef.goBack());
    await press('Pay with card');
    await press('Capture Card Manually');
    await press('Sell Another Wash');
    await pressText('Pay $14.00');
    await waitFor(() => expect(sandbox.charges).toHaveLength(1));
  });

  test('cash for a car that was sold a wash meanwhile goes back', async () => {
    const car = await reachCheckoutWithCash();
    washElsewhere(car);
    await press('Complete Purchase');
    await press('Cancel');
    expect(await screen.findByText('Nothing was sold. Please give the cash back.')).toBeOnTheScreen();
    expect(sandbox.charges).toEqual([]);
  });

  test.each([
    ['has driven off', ETunnelSessionStatusId.Abandoned],
    ['a colleague has sent away', ETunnelSessionStatusId.BailedOut],
  ])('a car that %s meanwhile pays for no wash, unless staff say so', async (_, statusId) => {
    const car = await reachCheckout();
    changeSession(sandbox.data, car, { statusId });
    await press('Pay with card');
    await press('Capture Card Manually');
    await screen.findByText('Vehicle Has Left');
    await press('Cancel');
    expect(screen.queryByText('Pay $14.00')).toBeNull();
  });

  test('of a car that has its wash and has left, staff are asked about both', async () => {
    const car = await reachCheckout();
    changeSession(sandbox.data, car, { statusId: ETunnelSessionStatusId.Abandoned });
    washElsewhere(car);
    await press('Pay with card');
    await press('Capture Card Manually');
    expect(await screen.findByText(/already has Gloss. It has also left/)).toBeOnTheScreen();
  });

  test('a car with an interior service can still be sold a wash', async () => {
    const car = await reachCheckout();
    washElsewhere(car, { place: 'interiorActivityId' });
    await press('Pay with card');
    await press('Capture Card Manually');
    expect(await screen.findByText('Pay $14.00')).toBeOnTheScreen();
  });

  test('a member whose car was washed meanwhile does not spend another wash of the plan', async () => {
    const car = sandbox.lane.arrive('member');
    await open('user-member', { vehicleId: 201, sessionId: car.id });
    await choose(/^Shine,/);
    washElsewhere(car);
    await press(/Skip/);
    await screen.findByText(/already has Gloss/);
    await press('Cancel');
    expect(findOrders()).toEqual([]);
  });

  test('a customer keeps the wash in their wallet for a car that was washed meanwhile', async () => {
    sandbox.data.storedWashes = [storedWash(1, 'user-new', 2)];
    const car = sandbox.lane.arrive('new');
    render(<SelectWashScreenRouter />, {
      wrapper: inAttendantApp('attendant', { serving: 'user-new', vehicleId: 101, sessionId: car.id }),
    });
    await press(/^Shine, /);
    await screen.findByText('Shine');
    washElsewhere(car);
    await pressText('Shine');
    await screen.findByText(/already has Gloss/);
    await press('Cancel');
    expect(findOrders()).toEqual([]);
  });

  test.each([
    ['before this one', false],
    ['after this one, when staff have gone on to the next car', true],
  ])('staff read that a car has paid twice, where the other wash is had %s', async (_, isLater) => {
    jest.useFakeTimers({ advanceTimers: true });
    const car = sandbox.lane.arrive('new');
    const release = sandbox.holdNext('finalize-terminal-invoice');
    await payWithReader(car.id);
    await waitFor(() => expect(sandbox.charges).toHaveLength(1));
    if (isLater) act(() => serving.serve({ userId: 'user-member' }, { vehicleId: 201, sessionId: null }));
    else washElsewhere(car, { isPaid: true });
    await act(async () => release());
    if (isLater) {
      // Staff read one thing after the other.
      await screen.findByText('A paid wash is ready');
      washElsewhere(car, { isPaid: true });
      await act(() => jest.advanceTimersByTimeAsync(10_000));
      await press('Close');
    }
    expect(await screen.findByText(/sold two washes at the same time. The other one is Gloss/)).toBeOnTheScreen();
    expect(sandbox.charges[0]?.refunded).toBeUndefined();
    await waitFor(() => expect(sandbox.data.activities).toHaveLength(2));
  });

  test('nobody reads that a car has paid twice where staff have agreed to a second wash', async () => {
    jest.useFakeTimers({ advanceTimers: true });
    const car = await reachCheckout();
    await act(() => terminal.initializeTerminal());
    await act(() => terminal.connectReader({ serialNumber: 'STRM1' }, 'tml_1'));
    washElsewhere(car, { isPaid: true });
    await press('Pay with card');
    await pressText('Tap a card');
    await press('Sell Another Wash');
    await waitFor(() => expect(sandbox.data.activities).toHaveLength(2));
    await act(() => jest.advanceTimersByTimeAsync(10_000));
    expect(screen.queryByText(/sold two washes/)).toBeNull();
  });

  test('a car that cannot be looked up in time is sold a wash by saying so', async () => {
    jest.useFakeTimers({ advanceTimers: true });
    await reachCheckout();
    const release = sandbox.holdNext('get-tunnel-session');
    await press('Pay with card');
    await press('Capture Card Manually');
    await act(() => jest.advanceTimersByTimeAsync(5000));
    await screen.findByText(/could not check whether this vehicle/);
    await press('Sell Another Wash');
    expect(await screen.findByText('Pay $14.00')).toBeOnTheScreen();
    release();
  });

  test('a car whose wash was given up is sold another one without a question', async () => {
    const car = await reachCheckout();
    const sold = washElsewhere(car);
    if (sold) setStatus(sold, EMobileUserActivityStatusId.Void);
    await press('Pay with card');
    await press('Capture Card Manually');
    expect(await screen.findByText('Pay $14.00')).toBeOnTheScreen();
  });
});
