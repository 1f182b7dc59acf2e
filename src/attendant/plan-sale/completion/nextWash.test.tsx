import { changeSession } from '@sandbox/lane/tunnelSessions';
import { getRoute } from '@test/getRoute';
import { inAttendantApp } from '@test/inAttendantApp';
import { sandbox } from '@test/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { ETunnelSessionStatusId } from '@/common';
import { useCompleteAttendantWizardNav } from './useCompleteAttendantWizardNav';

/** Staff have sold a plan to the customer of a car, and what comes next can be asked for. */
async function sellPlan() {
  const car = sandbox.lane.arrive('family');
  const { result } = renderHook(
    () => ({ ...useServed(), ...useTunnelSessionsContext(), goToNext: useCompleteAttendantWizardNav() }),
    { wrapper: inAttendantApp('attendant', { serving: 'user-family', sessionId: car.id }) },
  );
  await waitFor(() => expect(result.current?.selectedTunnelSession).toBeDefined());
  return { car, result };
}

test.each([
  ['another car of theirs', { userId: 'user-family' }, 304],
  ['a car of another account of theirs', { userId: 'user-family', accountId: 'account-7' }, 311],
])('after a plan for %s, the wash is for the car at the lane', async (_, serving, vehicleId) => {
  const { result } = await sellPlan();
  act(() => result.current.serve(serving, { vehicleId, goesOn: true }));
  const { getServed } = result.current;

  await act(() => result.current.goToNext(() => true));
  expect(getRoute()).toEqual(['SelectWash']);
  expect(getServed()).toMatchObject({ customer: { userId: 'user-family', accountId: 'account-3' }, vehicleId: 301 });
});

test('after a plan for a car that a colleague has sent away, no wash is sold to it', async () => {
  const { car, result } = await sellPlan();
  act(() => changeSession(sandbox.data, car, { statusId: ETunnelSessionStatusId.BailedOut }));
  await waitFor(() =>
    expect(result.current.selectedTunnelSession?.sessionData.statusId).toBe(ETunnelSessionStatusId.BailedOut),
  );
  await act(() => result.current.goToNext(() => true));
  expect(getRoute()).toEqual(['Home', expect.anything()]);
});
