import { findPrice } from '@sandbox/billing/planInvoices';
import { subscribe } from '@sandbox/data/accounts';
import { changeSession } from '@sandbox/lane/tunnelSessions';
import { inAttendantApp } from '@test/inAttendantApp';
import { FITCHBURG, HILLDALE, ON_THE_ROAD, placePhone } from '@test/phoneLocation';
import { sandbox } from '@test/sandbox';
import { act, renderHook, screen, waitFor } from '@testing-library/react-native';
import { use } from 'react';
import { Text } from 'react-native';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { ESessionRealTimeOfferStatusId, ETunnelSessionStatusId } from '@/common';
import { BottomSheetContext } from '@/ui';
import { useTunnelSessionsContext } from './TunnelSessionsContext';

const { AbortedSessionUserCorrection, AcceptedCompleted, Declined, NotPresentedNoCustomerInteraction } =
  ESessionRealTimeOfferStatusId;

async function openWizard() {
  const { result } = renderHook(
    () => ({ ...useTunnelSessionsContext(), ...useServed(), ...useUserContextAttendantApp() }),
    { wrapper: inAttendantApp() },
  );
  await waitFor(() => expect(result.current?.tunnelSessions).toBeDefined());
  return () => result.current;
}

const countPolls = () => sandbox.requests.filter(({ path }) => path.endsWith('get-active-tunnel-sessions')).length;

test('cars appear as they arrive and move on, and whoever comes while the hub is gone is there when it is back', async () => {
  const app = await openWizard();
  await waitFor(() => expect(app().pollingMode).toBe(false));
  const member = sandbox.lane.arrive('member');
  await waitFor(() => expect(app().tunnelSessions).toHaveLength(1));

  sandbox.lane.moveOn(member);
  await waitFor(() =>
    expect(app().tunnelSessions?.[0]?.sessionData).toMatchObject({
      statusId: ETunnelSessionStatusId.AtGate,
      laneName: 'Lane 1',
    }),
  );

  const restore = sandbox.hub.cut();
  await waitFor(() => expect(app().pollingMode).toBe(true));
  const polls = countPolls();
  sandbox.lane.arrive('family');
  restore();
  await waitFor(() => expect(app().tunnelSessions).toHaveLength(2), { timeout: 5000 });
  expect(app().pollingMode).toBe(false);
  expect(countPolls()).toBe(polls + 1);
});

test('what has happened to a car is asked for again when it could not be loaded', async () => {
  const app = await openWizard();
  await waitFor(() => expect(app().pollingMode).toBe(false));
  const car = sandbox.lane.arrive('member');
  await waitFor(() => expect(app().tunnelSessions).toHaveLength(1));

  sandbox.failNext('get-tunnel-session', 500);
  sandbox.lane.moveOn(car);
  await waitFor(() => expect(app().tunnelSessions?.[0]?.sessionData.statusId).toBe(ETunnelSessionStatusId.AtGate), {
    timeout: 5000,
  });
});

test('a car that was paid for while the hub was gone is known as paid, though the first look at the list fails', async () => {
  const app = await openWizard();
  await waitFor(() => expect(app().pollingMode).toBe(false));
  const car = sandbox.lane.arrive('member');
  await waitFor(() => expect(app().tunnelSessions).toHaveLength(1));

  const restore = sandbox.hub.cut();
  await waitFor(() => expect(app().pollingMode).toBe(true));
  changeSession(sandbox.data, car, { activityId: 'activity-1' });
  sandbox.failNext('get-active-tunnel-sessions', 500);
  restore();
  await waitFor(() => expect(app().tunnelSessions?.[0]?.sessionData.activityId).toBe('activity-1'), { timeout: 5000 });
});

test('a car that arrives does not have all those loaded again who have left or are inside', async () => {
  placePhone(FITCHBURG);
  const app = await openWizard();
  await waitFor(() => expect(app().pollingMode).toBe(false));
  await act(() => Promise.all([app().refreshCompleteExteriorSessions(), app().refreshInteriorSessions()]));
  const polls = countPolls();
  sandbox.lane.arrive('member', 'site-4');
  await waitFor(() => expect(app().tunnelSessions).toHaveLength(1));
  expect(countPolls()).toBe(polls + 1);
});

test('those that have left are there with the next car that arrives, when they could not be loaded before', async () => {
  const app = await openWizard();
  await waitFor(() => expect(app().pollingMode).toBe(false));
  sandbox.failNext('get-active-tunnel-sessions', 500);
  await act(async () => app().refreshCompleteExteriorSessions());
  expect(app().categories.completeExterior.hasFailed).toBe(true);
  sandbox.lane.arrive('member');
  await waitFor(() => expect(app().categories.completeExterior.hasAnswered).toBe(true));
});

test('a car that was washed while news of it were lost is among those that have left', async () => {
  const app = await openWizard();
  await waitFor(() => expect(app().pollingMode).toBe(false));
  await act(async () => app().refreshCompleteExteriorSessions());
  const car = sandbox.lane.arrive('member');
  await waitFor(() => expect(app().tunnelSessions).toHaveLength(1));

  sandbox.failNext('get-tunnel-session', 500);
  changeSession(sandbox.data, car, { statusId: ETunnelSessionStatusId.WashComplete });
  sandbox.lane.arrive('family');
  const findCar = () => app().tunnelSessions?.find(({ sessionData }) => sessionData.id === car.id);
  await waitFor(() => expect(findCar()?.sessionData.statusId).toBe(ETunnelSessionStatusId.WashComplete), {
    timeout: 5000,
  });
});

test('the cars of another site stay away from this one, though its group could not be left', async () => {
  const app = await openWizard();
  await waitFor(() => expect(app().pollingMode).toBe(false));
  sandbox.failAlways('tunnel-session/unsubscribe', 500);
  placePhone(HILLDALE);
  await waitFor(() => expect(sandbox.requests.some(({ path }) => path.endsWith('unsubscribe'))).toBe(true));
  await waitFor(() => expect(app().pollingMode).toBe(false));

  sandbox.lane.arrive('member', 'site-2');
  sandbox.lane.arrive('family', 'site-3');
  await waitFor(() => expect(app().tunnelSessions?.map(({ userData }) => userData.userId)).toEqual(['user-family']));
});

test('while the hub stays away the server is asked, once at a time', async () => {
  sandbox.failAlways('signalr/tunnel-session/subscribe', 500);
  const app = await openWizard();
  await waitFor(() => expect(app().initialLoadingState?.initialExteriorNotCompleteLoading).toBe(false));
  const release = sandbox.holdNext('get-active-tunnel-sessions');
  const before = countPolls();
  sandbox.lane.arrive('member');

  await waitFor(() => expect(countPolls()).toBe(before + 1), { timeout: 5000 });
  await act(() => new Promise(resolve => setTimeout(resolve, 3500)));
  expect(countPolls()).toBe(before + 1);

  await act(async () => release());
  await waitFor(() => expect(app().tunnelSessions).toHaveLength(1));
  expect(app().pollingMode).toBe(true);
});

test('the selected car brings its customer, account and vehicle; when somebody else is found in it, the app serves them', async () => {
  const app = await openWizard();
  const car = sandbox.lane.arrive('member');
  const stranger = sandbox.lane.arrive({ plate: 'XYZ789' });
  await waitFor(() => expect(app().tunnelSessions).toHaveLength(2));

  act(() => app().setSelectedTunnelSessionId(car.id));
  expect(app().served).toMatchObject({ customer: { userId: 'user-member' }, vehicleId: 201, sessionId: car.id });
  await waitFor(() => expect(app().selectedMemberData?.subscriptionStatus).toBe('active'));

  act(() => app().setSelectedTunnelSessionId(stranger.id));
  expect(app().served).toMatchObject({ customer: { userId: 'user-guest' }, vehicleId: null });
  expect(app().selectedMemberData).toBeUndefined();
  const { sale } = app().served;
  await waitFor(() => expect(app().selectedMemberData).toBeDefined());

  sandbox.lane.recognize(stranger, 'family');
  await waitFor(() => expect(app().served.customer?.userId).toBe('user-family'));
  // The guest has only got a name.
  expect(app().served).toMatchObject({ vehicleId: 301, sale });
  await waitFor(() => expect(app().selectedMemberData?.subscriptionStatus).toBe('active'));
});

test('what staff have begun with a customer and their car goes on while the visit comes to name them', async () => {
  const app = await openWizard();
  const car = sandbox.lane.arrive({ plate: 'XYZ789' });
  await waitFor(() => expect(app().tunnelSessions).toHaveLength(1));
  act(() => app().setSelectedTunnelSessionId(car.id));
  act(() => app().serve({ userId: 'user-new' }, { vehicleId: 101, goesOn: true }));

  changeSession(sandbox.data, car, { userId: 'user-new' });
  await waitFor(() => expect(app().selectedTunnelSession?.userData.userId).toBe('user-new'));
  expect(app().served).toMatchObject({ customer: { userId: 'user-new' }, vehicleId: 101 });

  await waitFor(() => expect(app().impersonationComplete && app().impersonatedUserZudContext).toBeTruthy());
  const { served } = app();
  sandbox.lane.recognize(car, 'new');
  await waitFor(() => expect(app().selectedTunnelSession?.vehicleData.accountId).toBe('account-1'));
  expect(app().served).toBe(served);

  changeSession(sandbox.data, car, { vehicleId: null });
  await waitFor(() => expect(app().served.vehicleId).toBeNull());
});

test('whom staff have named goes on while the visit knows nobody, and not when it turns out to be somebody else', async () => {
  const app = await openWizard();
  const car = sandbox.lane.arrive({ plate: 'XYZ789' });
  await waitFor(() => expect(app().tunnelSessions).toHaveLength(1));
  act(() => app().setSelectedTunnelSessionId(car.id));
  act(() => app().serve({ userId: 'user-new' }, { vehicleId: 101, goesOn: true }));
  const { served } = app();

  changeSession(sandbox.data, car, { vehicleId: 101 });
  await waitFor(() => expect(app().selectedTunnelSession?.vehicleData.vehicleId).toBe('101'));
  expect(app().served).toBe(served);

  sandbox.lane.recognize(car, 'family');
  await waitFor(() => expect(app().served.customer?.userId).toBe('user-family'));
  expect(app().served.sale).toBeGreaterThan(served.sale);
});

test('the car that is served stays when the tablet drifts off its site, also with its next sale', async () => {
  const app = await openWizard();
  const car = sandbox.lane.arrive('member');
  await waitFor(() => expect(app().tunnelSessions).toHaveLength(1));
  act(() => app().setSelectedTunnelSessionId(car.id));

  placePhone(ON_THE_ROAD);
  expect(app().selectedTunnelSession?.sessionData.id).toBe(car.id);
  act(() => app().serve(app().served.customer));
  expect(app().tunnelSessions).toHaveLength(1);
  act(() => app().serveNobody());
  expect(app().tunnelSessions).toEqual([]);
});

test('whoever has joined a plan in their car is a member at the next look', async () => {
  const app = await openWizard();
  sandbox.lane.arrive('new');
  await waitFor(() => expect(app().tunnelSessions?.[0]?.vehicleData).toMatchObject({ planName: null }));

  const plan = sandbox.data.accounts.flatMap(({ vehicles }) => vehicles).find(({ vehicleId }) => vehicleId === 101);
  subscribe(plan, findPrice(sandbox.data, 201));
  await act(async () => app().refreshActiveExteriorSessions());
  expect(app().tunnelSessions?.[0]?.vehicleData.planName).toBe('Shine');
});

test('a sale goes on when its car drops out of the list', async () => {
  const app = await openWizard();
  const car = sandbox.lane.arrive('member');
  await waitFor(() => expect(app().tunnelSessions).toHaveLength(1));
  act(() => app().setSelectedTunnelSessionId(car.id));
  const { served } = app();

  sandbox.data.tunnelSessions.length = 0;
  await act(async () => app().refreshActiveExteriorSessions());

  expect(app().selectedTunnelSession).toBeUndefined();
  expect(app().served).toEqual(served);
});

test('an offer is accepted, declined and completed for the car that it was made for', async () => {
  const app = await openWizard();
  const offer = { id: 'offer-1', headline: 'First month free' };
  const more = { offer, sessionRealTimeOfferStatusId: NotPresentedNoCustomerInteraction };
  const [first, second] = [sandbox.lane.arrive('new', undefined, more), sandbox.lane.arrive('family', undefined, more)];
  await waitFor(() => expect(app().tunnelSessions).toHaveLength(2));

  act(() => app().setSelectedTunnelSessionId(first.id));
  await waitFor(() => expect(app().realTimeOffer?.headline).toBe('First month free'));
  expect(app().showRealTimeOfferBadge).toBe(true);
  sandbox.loseNext('update-session-real-time-offer-status');
  await act(async () => app().handleAcceptRealTimeOffer());
  expect(app().maybeAcceptedOffer?.id).toBe('offer-1');
  expect(screen.queryByText(/^Failed to accept offer/)).toBeNull();

  const completeLate = app().maybeUpdateRealTimeOfferStatusOnCheckoutComplete;
  act(() => app().setSelectedTunnelSessionId(second.id));
  expect(app().realTimeOffer).toBeUndefined();
  await waitFor(() => expect(app().realTimeOffer).toBeDefined());
  await act(async () => completeLate());
  expect([first, second].map(it => it.sessionRealTimeOfferStatusId)).toEqual([
    AcceptedCompleted,
    NotPresentedNoCustomerInteraction,
  ]);

  await act(async () => app().handleDeclineRealTimeOffer());
  await act(async () => app().maybeUpdateRealTimeOfferStatusOnCheckoutComplete());
  expect(second.sessionRealTimeOfferStatusId).toBe(Declined);
});

test('an offer that somebody has accepted is not for whoever is found in the car in their place', async () => {
  const app = await openWizard();
  const offer = { id: 'offer-1', promo_code: 'FREE' };
  const car = sandbox.lane.arrive('new', undefined, {
    offer,
    sessionRealTimeOfferStatusId: NotPresentedNoCustomerInteraction,
  });
  await waitFor(() => expect(app().tunnelSessions).toHaveLength(1));
  act(() => app().setSelectedTunnelSessionId(car.id));
  await waitFor(() => expect(app().realTimeOffer).toBeDefined());
  await act(async () => app().handleAcceptRealTimeOffer());
  expect(app().maybeAcceptedOffer?.promo_code).toBe('FREE');

  changeSession(sandbox.data, car, {
    userId: 'user-family',
    sessionRealTimeOfferStatusId: AbortedSessionUserCorrection,
  });
  await waitFor(() => expect(app().served.customer?.userId).toBe('user-family'));
  expect(app().maybeAcceptedOffer).toBeUndefined();
});

test('a sheet with the cards of one customer closes when another is found in the car', async () => {
  const { result } = renderHook(() => ({ ...useTunnelSessionsContext(), ...use(BottomSheetContext) }), {
    wrapper: inAttendantApp(),
  });
  await waitFor(() => expect(result.current?.tunnelSessions).toBeDefined());
  const car = sandbox.lane.arrive('member');
  await waitFor(() => expect(result.current.tunnelSessions).toHaveLength(1));
  act(() => result.current.setSelectedTunnelSessionId(car.id));
  await act(async () => result.current.setContentAndOpenModal(<Text>Visa 4242</Text>));
  expect(await screen.findByText('Visa 4242')).toBeOnTheScreen();

  sandbox.lane.recognize(car, 'family');
  await waitFor(() => expect(screen.queryByText('Visa 4242')).toBeNull());
});
