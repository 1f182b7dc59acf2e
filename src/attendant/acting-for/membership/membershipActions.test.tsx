import { inAttendantApp } from '@test/inAttendantApp';
import { sandbox } from '@test/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useManageUserSubscriptionActions } from './useManageUserSubscriptionActions';
import { useManageVehicleActionsAttendantApp } from './useManageVehicleActionsAttendantApp';

async function serve(serving?: string) {
  const { result } = renderHook(
    () => ({
      ...useServed(),
      ...useUserContextAttendantApp(),
      ...useManageVehicleActionsAttendantApp(),
      ...useManageUserSubscriptionActions(),
    }),
    { wrapper: inAttendantApp('attendant', { serving }) },
  );
  await waitFor(() => expect(result.current?.impersonationComplete).toBe(true));
  return () => result.current;
}

test('a plan that goes on does so at once in what staff see, and not in the account of the next customer', async () => {
  const app = await serve('user-family');
  const getPlan = () =>
    app().impersonatedUserZudContext?.accountContext.accountVehicles.find(({ vehicleId }) => vehicleId === 303)
      ?.subscription;
  expect(getPlan()?.pause_collection).toBeTruthy();
  await act(() => app().unpauseVehicleSubscription(303));
  expect(getPlan()?.pause_collection).toBeNull();

  const release = sandbox.holdNext('pause-vehicle-subscription');
  const pausing = app().pauseVehicleSubscription(303, 2, 'abc');
  act(() => app().serve({ userId: 'user-member' }));
  await waitFor(() => expect(app().impersonationComplete).toBe(true));
  await act(async () => {
    release();
    await pausing;
  });
  expect(app().impersonatedUserZudContext?.accountContext.accountVehicles).toMatchObject([{ vehicleId: 201 }]);
});

test('a plan that the customer has ended meanwhile is gone here after the refusal', async () => {
  const app = await serve('user-member');
  const [vehicle] = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member')?.vehicles ?? [];
  Object.assign(vehicle ?? {}, { subscription: null, price_id: null });
  await act(() => expect(app().pauseVehicleSubscription(201, 2)).rejects.toThrow());
  const getVehicle = () => app().impersonatedUserZudContext?.accountContext.accountVehicles[0];
  await waitFor(() => expect(getVehicle()?.subscription).toBeNull());
});

test('without an account nothing is sent', async () => {
  const app = await serve();
  const before = sandbox.requests.length;
  await expect(app().reactivateSubscription()).rejects.toThrow('No account id available');
  expect(sandbox.requests).toHaveLength(before);
});
