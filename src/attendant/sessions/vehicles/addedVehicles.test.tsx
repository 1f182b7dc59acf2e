import { findPrice } from '@sandbox/billing/planInvoices';
import { subscribe } from '@sandbox/data/accounts';
import { inAttendantApp } from '@test/inAttendantApp';
import { sandbox } from '@test/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useRemoveVehicleAttendantApp } from '@/attendant/acting-for/useRemoveVehicleAttendantApp';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useAddVehicleActionsTryLinkSessionAttendantWizard } from './useAddVehicleActionsTryLinkSessionAttendantWizard';

async function openSale() {
  const { result } = renderHook(
    () => ({
      ...useServed(),
      ...useUserContextAttendantApp(),
      ...useTunnelSessionsContext(),
      ...useRemoveVehicleAttendantApp(),
      ...useAddVehicleActionsTryLinkSessionAttendantWizard(),
    }),
    { wrapper: inAttendantApp('attendant', { serving: 'user-member' }) },
  );
  await waitFor(() => expect(result.current?.impersonationComplete).toBe(true));
  return () => result.current;
}

const getGarage = () => sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member')?.vehicles ?? [];
const skip = (app: Awaited<ReturnType<typeof openSale>>) => act(() => app().addVehicle(undefined, () => {}));

test('a car that a sale has added goes with it while nobody would know it again, and no other car takes its place', async () => {
  const app = await openSale();
  await skip(app);
  expect(app().served.vehicleId).toBe(getGarage().at(-1)?.vehicleId);
  await act(() => app().removeSkippedVehicleInStorage());
  expect(getGarage()).toMatchObject([{ vehicleId: 201 }]);
  expect(app().served.vehicleId).toBeNull();
});

test('the visit gets the customer whom staff have named together with their new car', async () => {
  const app = await openSale();
  const car = sandbox.lane.arrive({ plate: 'XYZ789' });
  await waitFor(() => expect(app().tunnelSessions).toHaveLength(1));
  act(() => app().setSelectedTunnelSessionId(car.id));
  act(() => app().serve({ userId: 'user-member' }, { goesOn: true }));
  await waitFor(() => expect(app().impersonationComplete).toBe(true));
  const { sale } = app().served;

  await skip(app);
  await waitFor(() => expect(app().selectedTunnelSession?.userData.userId).toBe('user-member'));
  expect(car.vehicleId).toBe(getGarage().at(-1)?.vehicleId);
  expect(app().served).toMatchObject({ customer: { userId: 'user-member' }, vehicleId: car.vehicleId, sale });
});

test.each<[string, (app: Awaited<ReturnType<typeof openSale>>) => unknown]>([
  [
    'its plan was paid, and the answer lost',
    async app => {
      await skip(app);
      subscribe(getGarage().at(-1), findPrice(sandbox.data, 201));
    },
  ],
  ['it got its tag', app => act(() => app().addVehicleNoPlateRfidOnly({ rfid_number: 'TAG7' }, () => {}))],
  [
    'it got its tag in place of a plate',
    async app => {
      const plate = { license_plate_state: 'WI', license_plate_number: 'WSH777' };
      await act(() => app().addVehicleLicensePlateOnly(plate, () => {}));
      await act(() => app().modifyVehicleNoPlateRfidOnly({ rfid_number: 'TAG7' }, () => {}));
    },
  ],
  [
    'the next sale has begun',
    async app => {
      await skip(app);
      act(() => app().serve(app().served.customer));
    },
  ],
])('a car that a sale has added stays when %s', async (_, goOn) => {
  const app = await openSale();
  await goOn(app);
  await act(() => app().removeSkippedVehicleInStorage());
  expect(getGarage()).toHaveLength(2);
});
