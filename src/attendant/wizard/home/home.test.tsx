import { StackActions } from '@react-navigation/native';
import { issueCode, setStatus } from '@sandbox/washes/washCodes';
import { getRoute } from '@test/getRoute';
import { inAttendantApp } from '@test/inAttendantApp';
import { placePhone } from '@test/phoneLocation';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { turnWheel } from '@test/turnWheel';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { EMobileUserActivityStatusId, ESessionRealTimeOfferStatusId, ETunnelSessionStatusId } from '@/common';
import { navigationRef } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { ExteriorAttendantWizardHomeScreen } from './ExteriorAttendantWizardHomeScreen';

const user = userEvent.setup();

let sessions: ReturnType<typeof useTunnelSessionsContext>;
let served: ReturnType<typeof useServed>['served'];
let lookUp: ReturnType<typeof useServed>['serve'];
let wizard: ReturnType<typeof useAttendantWizardContext>;
let wash: ReturnType<typeof useGetWashContext>;

function Home() {
  sessions = useTunnelSessionsContext();
  ({ served, serve: lookUp } = useServed());
  wizard = useAttendantWizardContext();
  wash = useGetWashContext();
  return <ExteriorAttendantWizardHomeScreen />;
}

async function openHome(sessionId?: string, params?: object) {
  render(<Home />, { wrapper: inAttendantApp('attendant', { params }) });
  await screen.findByText('What can I do for you today?');
  if (!sessionId) return;
  await act(async () => sessions.refreshCompleteExteriorSessions());
  await waitFor(() => expect(sessions.tunnelSessions?.length).toBeGreaterThan(0));
  act(() => sessions.setSelectedTunnelSessionId(sessionId));
}

/** Staff were at another screen meanwhile. */
async function returnHome() {
  const { sale } = served;
  act(() => navigationRef.dispatch(StackActions.push('SelectWash')));
  act(() => navigationRef.goBack());
  await waitFor(() => expect(served.sale).toBeGreaterThan(sale));
}

/** A car that has just been washed. */
function arriveWashed() {
  const wash = issueCode(sandbox.data, { userId: 'user-member', locationId: 'site-2', washTypeId: 2, vehicleId: 201 });
  if (!wash) throw new Error('There is no code left.');
  setStatus(wash, EMobileUserActivityStatusId.Finished);
  return sandbox.lane.arrive('member', 'site-2', {
    activityId: wash.external_id__c,
    statusId: ETunnelSessionStatusId.WashComplete,
  });
}

async function choose(label: string) {
  await user.press(await screen.findByRole('combobox', { name: label }));
  turnWheel(1);
  await user.press(screen.getByRole('button', { name: 'Done' }));
}

const listButtons = (labels: string[]) => labels.filter(label => screen.queryByRole('button', { name: label }));

const OFFERED = ['Select Wash', 'Sell Membership', 'Manage Membership', 'Purchase Wash Book', 'Bail Out', 'Rewash'];

test('who comes without a car that was seen is sold to as the guest', async () => {
  await openHome();
  await waitFor(() => expect(served.customer?.userId).toBe('user-guest'));
  await press('Sell Membership');
  expect(getRoute()).toEqual(['SelectPlan']);
});

test.each([
  ['user-guest', 'Select Wash'],
  ['user-member', 'Select Wash'],
  ['user-member', 'Sell Membership'],
])('after the code of %s "%s" is for somebody else', async (serving, sale) => {
  render(<Home />, { wrapper: inAttendantApp('attendant', { serving, params: { preserveContext: true } }) });
  await screen.findByText('What can I do for you today?');
  act(() => wash.setInitialPromoCode('MIRROR4'));
  await press(sale);
  await waitFor(() => expect(served.customer?.userId).toBe('user-guest'));
  expect(wash.initialPromoCode).toBeFalsy();
});

test('the home shows the customer of the selected car, and what can be done for them', async () => {
  const member = sandbox.lane.arrive('member');
  const stranger = sandbox.lane.arrive({ plate: 'XYZ789' });
  await openHome(member.id);
  expect(await screen.findByText('Welcome back, Marcus Ember!')).toBeOnTheScreen();
  expect(await screen.findByText('Card ending in 4242')).toBeOnTheScreen();
  await screen.findByRole('button', { name: 'Select Wash' });
  expect(listButtons(OFFERED)).toEqual(['Select Wash', 'Manage Membership', 'Purchase Wash Book', 'Bail Out']);

  act(() => sessions.setSelectedTunnelSessionId(stranger.id));
  expect(screen.queryByText('Card ending in 4242')).toBeNull();
  expect(await screen.findByText('WI XYZ789')).toBeOnTheScreen();
  await screen.findByRole('button', { name: 'Sell Membership' });
  expect(listButtons(OFFERED)).toEqual(['Select Wash', 'Sell Membership', 'Purchase Wash Book', 'Bail Out']);
});

test('whoever has given no name is greeted without one', async () => {
  Object.assign(sandbox.data.users.find(({ external_id__c }) => external_id__c === 'user-new') ?? {}, { name: '' });
  await openHome(sandbox.lane.arrive('new').id);
  expect(await screen.findByText('Good to see you!')).toBeOnTheScreen();
});

test("a member's car without a plate stays on their account", async () => {
  const [vehicle] = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member')?.vehicles ?? [];
  Object.assign(vehicle ?? {}, { license_plate_number: null, vif_id: -1, subscription: null });
  await openHome(sandbox.lane.arrive('member').id);
  await screen.findByRole('button', { name: 'Select Wash' });
  await returnHome();
  expect(sandbox.requests.filter(({ path }) => path.endsWith('remove-vehicles'))).toEqual([]);
});

test.each([
  ['somebody else', { userId: 'user-member' }],
  ['another of their accounts', { userId: 'user-family', accountId: 'account-7' }],
])("after %s was served meanwhile, the sale is for the car's owner and account again", async (_, other) => {
  await openHome(sandbox.lane.arrive('family').id);
  await screen.findByText('Welcome back, Fay Milligan!');
  act(() => lookUp(other));
  expect(served.customer).toEqual(other);
  await returnHome();
  expect(served).toMatchObject({ customer: { userId: 'user-family', accountId: 'account-3' }, vehicleId: 301 });
});

test('where the tenant has no guest, nothing is sold to whoever was looked up for a car that nobody knows', async () => {
  Object.assign(sandbox.data.attendantMode.configuration, { guest_user_id: null });
  await openHome(sandbox.lane.arrive({ plate: 'XYZ789' }).id);
  act(() => lookUp({ userId: 'user-family' }));
  await returnHome();
  expect(served.customer).toBeUndefined();
});

test('when the car on the screen has driven off, its customer is served no more', async () => {
  const car = sandbox.lane.arrive('member');
  await openHome(car.id);
  await screen.findByText('Welcome back, Marcus Ember!');

  sandbox.data.tunnelSessions.length = 0;
  await act(async () => sessions.refreshActiveExteriorSessions());
  expect(await screen.findByText('What can I do for you today?')).toBeOnTheScreen();
  expect(served).toMatchObject({ customer: { userId: 'user-guest' }, sessionId: undefined });
});

test('without the hub a car stays on the screen when its wash is done, until it drives off', async () => {
  sandbox.failAlways('signalr/tunnel-session/subscribe', 500);
  const car = sandbox.lane.arrive('member', 'site-2', { statusId: ETunnelSessionStatusId.InQueue });
  await openHome(car.id);
  await screen.findByText('Welcome back, Marcus Ember!');

  sandbox.lane.leave(car);
  expect(await screen.findByRole('button', { name: 'WASH COMPLETE' }, { timeout: 5000 })).toBeOnTheScreen();
  expect(served).toMatchObject({ customer: { userId: 'user-member' }, sessionId: car.id });

  sandbox.lane.leave(car);
  expect(await screen.findByText('What can I do for you today?', undefined, { timeout: 5000 })).toBeOnTheScreen();
  expect(served).toMatchObject({ customer: { userId: 'user-guest' }, sessionId: undefined });
});

test('a car can be sent away while its customer cannot be loaded', async () => {
  const car = sandbox.lane.arrive('member');
  await openHome();
  await waitFor(() => expect(sessions.tunnelSessions).toHaveLength(1));
  sandbox.failAlways('me-compressed', 500);
  act(() => sessions.setSelectedTunnelSessionId(car.id));
  await press('Bail Out');
  expect(listButtons(OFFERED)).toEqual(['Bail Out']);
  expect(screen.getByText('Vehicle Bail Out')).toBeOnTheScreen();
});

test('after a dropped connection "Try again" loads all that there is to know of a member', async () => {
  sandbox.data.planLimits.daily = 0;
  const car = sandbox.lane.arrive('member');
  await openHome();
  await waitFor(() => expect(sessions.tunnelSessions).toHaveLength(1));
  for (const path of ['me-compressed', 'get-wash-wizard-data/site-2', 'get-member-data']) sandbox.failAlways(path, 500);
  act(() => sessions.setSelectedTunnelSessionId(car.id));
  await screen.findByRole('button', { name: 'Try again' });
  sandbox.recover();
  await press('Try again');
  expect(await screen.findByRole('button', { name: 'Another wash today?' })).toBeOnTheScreen();
  await waitFor(() => expect(sessions.selectedMemberData).toBeDefined());
});

test('when a car that was just captured cannot be found, nothing is sold in the name of the staff', async () => {
  sandbox.failAlways('get-tunnel-session', 500);
  await openHome();
  act(() => sessions.setSelectedTunnelSessionId('gone'));
  expect(served.customer).toBeUndefined();
  await waitFor(() => expect(served).toMatchObject({ customer: { userId: 'user-guest' }, sessionId: undefined }));
});

test('only a rewash that was granted sends the customer forward', async () => {
  const car = arriveWashed();
  await openHome(car.id);
  await press('Rewash');
  await choose('Rewash Reason');

  sandbox.failNext('rewash', 500);
  await user.press(screen.getByRole('button', { name: 'Confirm' }));
  expect(await screen.findByText('Failed to rewash. Please try again.')).toBeOnTheScreen();
  expect(screen.queryByText('Please pull forward.')).toBeNull();

  await user.press(screen.getByRole('button', { name: 'Confirm' }));
  expect(await screen.findByText('Please pull forward.')).toBeOnTheScreen();
  expect(car.statusId).toBe(ETunnelSessionStatusId.ReadyForQueue);
});

test('a bail out leads back to the board, though its reasons could not be loaded at first', async () => {
  sandbox.failNext('dynamic/query/picklistValue', 500);
  const car = sandbox.lane.arrive('member');
  await openHome(car.id);
  await press('Bail Out');
  await choose('Bail Out Reason');
  await user.press(screen.getByRole('button', { name: 'Confirm' }));
  await waitFor(() => expect(getRoute()).toEqual(['AutomatedVehicleDetection']));
  expect(car.statusId).toBe(ETunnelSessionStatusId.BailedOut);
});

test('a car that starts anew stays on the screen, without its wash', async () => {
  const car = arriveWashed();
  await openHome(car.id);
  expect(await screen.findByText('CURRENT WASH')).toBeOnTheScreen();
  await press('Start New Session');
  await user.press(screen.getByRole('button', { name: 'Confirm' }));
  expect(await screen.findByRole('button', { name: 'Select Wash' })).toBeOnTheScreen();
  expect(screen.queryByText('CURRENT WASH')).toBeNull();
  expect(served).toMatchObject({ customer: { userId: 'user-member' } });
});

test('staff see that a car has its wash, though it could not be loaded at first', async () => {
  const { id } = arriveWashed();
  sandbox.failNext('query/mobileUserActivity', 500);
  await openHome(id);
  expect(await screen.findByText('Shine', undefined, { timeout: 5000 })).toBeOnTheScreen();
});

test('the code of the current wash is texted to the phone of its customer', async () => {
  await openHome(arriveWashed().id);
  await press('Current wash actions');
  await press('Send Wash Code');
  expect(await screen.findByDisplayValue('608-555-0122')).toBeOnTheScreen();
  await user.press(screen.getByRole('button', { name: 'Send' }));
  await waitFor(() =>
    expect(sandbox.data.reports.texts).toEqual([{ phoneNumber: '+16085550122', codeExternalId: 'code-1' }]),
  );
});

test('a sale that has ended without a payment says so once, and the next one begins', async () => {
  await openHome(undefined, { washCompleteData: {} });
  await press('Okay');
  expect(getRoute()).toEqual(['Here', {}]);
  await waitFor(() => expect(screen.queryByText('Please pull forward.')).toBeNull());
});

test('a wash book that was just sold can be used for the car at once', async () => {
  const car = sandbox.lane.arrive('member');
  await openHome(undefined, { promptRedeemWashBookAfterPurchase: true });
  expect(screen.queryByText('Redeem a Wash?')).toBeNull();
  await waitFor(() => expect(sessions.tunnelSessions).toHaveLength(1));
  act(() => sessions.setSelectedTunnelSessionId(car.id));
  await press('Yes');
  expect(getRoute()).toEqual(['ScanCodeScreen', { tunnelSessionId: car.id }]);
});

test('a paused plan can go on at the lane, and whoever has washed today reads why they have to pay', async () => {
  const car = sandbox.lane.arrive('family', 'site-2', { vehicleId: 303 });
  await openHome(car.id);
  sandbox.failNext('unpause-vehicle-subscription', 500);
  await press('Unpause Membership');
  expect(await screen.findByText(/We could not unpause the plan/)).toBeOnTheScreen();
  await press('Close');
  await press('Unpause Membership');
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Unpause Membership' })).toBeNull());
  expect(await screen.findByRole('button', { name: 'Select Wash' })).toBeOnTheScreen();

  sandbox.data.planLimits.daily = 0;
  const member = sandbox.lane.arrive('member');
  await waitFor(() => expect(sessions.tunnelSessions).toHaveLength(2));
  act(() => sessions.setSelectedTunnelSessionId(member.id));
  expect(await screen.findByRole('button', { name: 'Another wash today?' })).toBeEnabled();
});

test('a blocked customer is offered no membership', async () => {
  const blocked = sandbox.data.users.find(({ external_id__c }) => external_id__c === 'user-new');
  if (blocked) blocked.blocked = true;
  await openHome(sandbox.lane.arrive('new').id);
  expect(await screen.findByRole('button', { name: 'Sell Membership' })).toBeDisabled();
  expect(screen.getByText(/^This customer is not allowed to purchase a membership/)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Select Wash' })).toBeEnabled();
});

test('nobody accepts an offer for a garage that is only shared with them, also before the app knows that', async () => {
  const car = sandbox.lane.arrive('family', undefined, {
    vehicleId: 321,
    offer: { id: 'offer-1', headline: 'First month free' },
    sessionRealTimeOfferStatusId: ESessionRealTimeOfferStatusId.NotPresentedNoCustomerInteraction,
  });
  await openHome();
  await waitFor(() => expect(sessions.tunnelSessions).toHaveLength(1));
  const release = sandbox.holdNext('me-compressed');
  act(() => sessions.setSelectedTunnelSessionId(car.id));
  await waitFor(() => expect(sessions.realTimeOffer).toBeDefined());
  expect(screen.queryByRole('button', { name: 'Accept Offer' })).toBeNull();

  await act(async () => release());
  expect(await screen.findByRole('button', { name: 'Accept Offer' })).toBeDisabled();
  expect(screen.getByText(/only shared with the customer/)).toBeOnTheScreen();
});

test('a sale goes on where the home is only passed through, and ends with the next visit', async () => {
  render(<Home />, {
    wrapper: inAttendantApp('attendant', { serving: 'user-member', params: { preserveContext: true } }),
  });
  await waitFor(() => expect(getRoute()).toEqual(['Here', {}]));
  expect(served.customer?.userId).toBe('user-member');
  expect(wizard.checkoutStatus).toBe('USER');

  act(() => navigationRef.dispatch(StackActions.push('SelectWash')));
  act(() => navigationRef.goBack());
  await waitFor(() => expect(served.customer?.userId).toBe('user-guest'));
});

test('a sale that has begun with the tap on its car is not begun again, and ends with the next visit', async () => {
  render(<Home />, { wrapper: inAttendantApp('attendant', { serving: 'user-member', params: { sale: 1 } }) });
  await screen.findByRole('button', { name: 'Sell Membership' });
  expect(served).toMatchObject({ customer: { userId: 'user-member' }, sale: 1 });
  await returnHome();
  expect(served.customer?.userId).toBe('user-guest');
});

test('without a location nothing can be sold', async () => {
  placePhone();
  render(<Home />, { wrapper: inAttendantApp() });
  expect(await screen.findByText(/^Please make sure location services are turned on/)).toBeOnTheScreen();
  await waitFor(() => expect(getRoute()).toEqual(['AttendantApp_Home']));
});
