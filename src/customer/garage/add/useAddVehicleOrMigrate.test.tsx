import { createVehicle } from '@sandbox/data/accounts';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { act, renderHook, screen, waitFor } from '@testing-library/react-native';
import { useMigrationGlobalContextCustomerApp } from '@/customer/legacy-migration/MigrationGlobalContextCustomerApp';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useAddVehicleCustomerApp } from './useAddVehicleCustomerApp';
import { useAddVehicleOrMigrate } from './useAddVehicleOrMigrate';

const PLATE = { license_plate_state: 'WI', license_plate_number: 'WSH777' };
const VALUES = {
  ...PLATE,
  year: 2021,
  make: 'Ford',
  model: 'F-150',
  body: 'Truck',
  color: { id: 1033, vif_id: 103, name: 'Red' },
};

/** Nora Newell, with one vehicle in her garage. */
async function open() {
  const { result } = renderHook(
    () => ({
      addOrMigrate: useAddVehicleOrMigrate(),
      ...useAddVehicleCustomerApp(),
      garage: useGarageContext(),
      migration: useMigrationGlobalContextCustomerApp(),
    }),
    { wrapper: inCustomerApp('new') },
  );
  await waitFor(() => expect(result.current?.garage.selectedVehicle?.id).toBe(101));
  return () => result.current;
}

const getVehicles = () => sandbox.data.accounts.find(({ holderId }) => holderId === 'user-new')?.vehicles ?? [];

test('a new vehicle stands selected at the front of the garage', async () => {
  const app = await open();
  await act(() => app().addOrMigrate(VALUES));
  await waitFor(() => expect(app().garage.selectedVehicle).toMatchObject({ model: 'F-150' }));
  const [first, ...others] = app().garage.garageState.garageVehicles;
  expect(first?.accountVehicle.vehicle).toMatchObject(PLATE);
  expect(others.map(({ id }) => id)).toEqual([101, null]);
});

test('a plate with a membership in the earlier system adds nothing: the customer is asked about that first', async () => {
  const app = await open();
  await act(() => app().addOrMigrate({ ...VALUES, license_plate_number: 'OLD101' }));
  expect(getVehicles()).toHaveLength(1);
  expect(getRoute()).toEqual(['MigrationLicensePlateFound']);
  const { license_plate_state, license_plate_number, ...details } = VALUES;
  expect(app().migration).toMatchObject({
    migratedPlanData: { plan: { pos_plan_id: 'P11' } },
    pendingVehicleDetailsFromGarageAdd: details,
  });
});

test('when the earlier system can not be asked, that is told, and the vehicle is added', async () => {
  const app = await open();
  sandbox.failNext('find-plan-by-license-plate', 500);
  await act(() => app().addOrMigrate(VALUES));
  expect(screen.getByText('Something went wrong. Please contact support.')).toBeTruthy();
  expect(getVehicles()).toHaveLength(2);
});

test('whoever tells nothing of a vehicle gets the one that is there for it, but never that of another plate', async () => {
  getVehicles().push(createVehicle(102, 'OTHER1'));
  const app = await open();
  await act(() => app().addSkippedVehicle());
  await waitFor(() => expect(app().garage.selectedVehicle?.id).toBe(102));
  expect(getVehicles()).toHaveLength(2);

  await act(() => app().addSkippedVehicle('WI', 'WSH777'));
  await waitFor(() => expect(app().garage.selectedVehicle?.accountVehicle.vehicle).toMatchObject(PLATE));
  expect(getVehicles()).toHaveLength(3);
});
