import { createVehicle } from '@sandbox/data/accounts';
import { SAMPLE_VIN } from '@sandbox/data/createData';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { act, renderHook, screen, waitFor } from '@testing-library/react-native';
import { EAccountApproach, ELegacyMemberMigrationId } from '@/common';
import { useMigrationGlobalContextCustomerApp } from '@/customer/garage/migration/MigrationGlobalContextCustomerApp';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useProductsContext } from '@/features/products/ProductsContext';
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
      products: useProductsContext(),
      migration: useMigrationGlobalContextCustomerApp(),
    }),
    { wrapper: inCustomerApp('new') },
  );
  await waitFor(() => expect(result.current?.garage.selectedVehicle?.id).toBe(101));
  await waitFor(() => expect(result.current.products.loading).toBe(false));
  return () => result.current;
}

const allowMigration = (id = ELegacyMemberMigrationId.SearchAndMigrate) => {
  sandbox.data.branding.generalInformation.legacy_member_migration_strategy_id = id;
};
beforeEach(() => allowMigration());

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
  const described = { ...VALUES, vin: SAMPLE_VIN };
  await act(() => app().addOrMigrate({ ...described, license_plate_number: 'OLD101' }));
  expect(getVehicles()).toHaveLength(1);
  expect(getRoute()).toEqual(['MigrationLicensePlateFound']);
  const { license_plate_state, license_plate_number, ...details } = described;
  expect(app().migration).toMatchObject({
    migratedPlanData: { plan: { pos_plan_id: 'P11' } },
    pendingVehicleDetailsFromGarageAdd: details,
  });
});

test.each([
  ['where plans are not brought along', 'OLD101', () => allowMigration(ELegacyMemberMigrationId.Search)],
  ['whose plan has a price that the platform does not know', 'OLD201', () => {}],
  [
    'whose plan is no longer sold',
    'OLD101',
    () => {
      for (const product of sandbox.data.products) product.active = false;
    },
  ],
  [
    'on an account that can not take a plan of its own for it',
    'OLD101',
    () => {
      const account = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-new');
      Object.assign(account as object, { account_approach__c: EAccountApproach.ChargePerVehicleSingle });
    },
  ],
])('a car %s is simply added', async (_, license_plate_number, prepare) => {
  prepare();
  const app = await open();
  await act(() => app().addOrMigrate({ ...VALUES, license_plate_number }));
  expect(getRoute()).toEqual(['Here']);
  expect(getVehicles()).toHaveLength(2);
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
