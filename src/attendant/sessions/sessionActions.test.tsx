import { issueCode, setStatus } from '@sandbox/washes/washCodes';
import { inAttendantApp } from '@test/inAttendantApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, renderHook, screen, waitFor } from '@testing-library/react-native';
import { EInteriorServiceTunnelSessionStatusId, EMobileUserActivityStatusId, ETunnelSessionStatusId } from '@/common';
import { useTunnelSessionsContext } from './TunnelSessionsContext';
import { useSessionActions } from './useSessionActions';

type Actions = ReturnType<typeof useSessionActions>;

const { AtGate, BailedOut, Finished, ReadyForQueue, WashComplete } = ETunnelSessionStatusId;
const { InProgress, Removed } = EInteriorServiceTunnelSessionStatusId;

/** A car that has just been washed. */
async function selectWashed() {
  const wash = issueCode(sandbox.data, { userId: 'user-member', locationId: 'site-2', washTypeId: 2, vehicleId: 201 });
  if (wash) setStatus(wash, EMobileUserActivityStatusId.Finished);
  const activityId = wash?.external_id__c;
  const car = sandbox.lane.arrive('member', 'site-2', { activityId, statusId: WashComplete });
  const app = await openWizard();
  await act(async () => app().refreshCompleteExteriorSessions());
  act(() => app().setSelectedTunnelSessionId(car.id));
  return { car, app };
}

async function openWizard() {
  const { result } = renderHook(() => ({ ...useTunnelSessionsContext(), actions: useSessionActions() }), {
    wrapper: inAttendantApp(),
  });
  await waitFor(() => expect(result.current?.refreshCompleteExteriorSessions).toBeDefined());
  return () => result.current;
}

test.each<[string, (actions: Actions, id: string) => Promise<unknown>, object]>([
  ['rewash', ({ rewash }) => rewash(1), { statusId: ReadyForQueue }],
  ['bailout', ({ bailout }) => bailout(1), { statusId: BailedOut }],
  ['clone-session', ({ cloneSession }) => cloneSession(), { statusId: Finished }],
  ['correct-status', ({ correctStatus }) => correctStatus(AtGate, '22'), { statusId: AtGate, laneId: '22' }],
  [
    'correct-interior-status',
    ({ correctInteriorStatus }, id) => correctInteriorStatus(id, InProgress),
    { interiorServiceStatusId: InProgress },
  ],
  ['remove-session', ({ removeInteriorSession }) => removeInteriorSession(1), { interiorServiceStatusId: Removed }],
])('"%s" fails where the server has not done it, and not where only its answer was lost', async (path, run, done) => {
  const { car, app } = await selectWashed();
  sandbox.failNext(path, 500);
  await act(() => run(app().actions, car.id));
  expect(screen.getByText(/^Failed to/)).toBeOnTheScreen();
  expect(car.statusId).toBe(WashComplete);
  await press('Close');

  // The server may still be at work when the gateway has given up.
  sandbox.finishLate(path);
  await act(() => run(app().actions, car.id));
  expect(car).toMatchObject(done);
  expect(screen.queryByText(/^(Failed to|We could not)/)).toBeNull();
});

test('where no new session was made, an earlier visit of the same car is not taken for it', async () => {
  sandbox.lane.arrive('member', 'site-2', { statusId: Finished });
  const car = sandbox.lane.arrive('member');
  const app = await openWizard();
  await waitFor(() => expect(app().tunnelSessions).toHaveLength(1));
  act(() => app().setSelectedTunnelSessionId(car.id));

  sandbox.failNext('clone-session', 502);
  await act(() => app().actions.cloneSession());
  expect(app().selectedTunnelSession?.sessionData.id).toBe(car.id);
});
