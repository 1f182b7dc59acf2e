import { createVehicle } from '@sandbox/data/accounts';
import { SAMPLE_VIN } from '@sandbox/data/createData';
import { findPosPlan } from '@sandbox/data/posCustomers';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { turnWheel } from '@test/turnWheel';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { EAccountApproach, ELegacyMemberMigrationId, states } from '@/common';
import { navigationRef, useOnChange } from '@/core';
import {
  type PendingVehicleDetails,
  useMigrationGlobalContextCustomerApp,
} from '@/customer/garage/migration/MigrationGlobalContextCustomerApp';
import { EMigrationScreens } from '@/customer/routes/EMigrationScreens';
import { useGarageContext } from '@/features/garage/GarageContext';
import { EMemberLookupType } from '@/features/legacy-migration/EMemberLookupType';
import { useFindLegacyPlanData } from '@/features/legacy-migration/useFindLegacyPlanData';
import { MigrationNavigator } from './MigrationNavigator';

const user = userEvent.setup();
const pay = async () => {
  await waitFor(() => expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled());
  await press('Continue');
};
const calls = (path: string) => sandbox.requests.filter(call => call.path.endsWith(path));
const JOIN = 'add-vehicle-subscriptions';

const TRUCK: PendingVehicleDetails = {
  year: 2020,
  make: 'Ford',
  model: 'F-150',
  body: 'Pickup',
  color: { id: 6031, vif_id: 603, name: 'Lake Blue' },
};

let selectedVehicleId: number | undefined;

/** Opens the wizard at a plan whose member was found, as the garage does. */
function FoundPlan({ plate, vehicle }: { plate: string; vehicle?: PendingVehicleDetails }) {
  const { migratedPlanData, ...context } = useMigrationGlobalContextCustomerApp();
  const findPlan = useFindLegacyPlanData();
  const { selectedVehicle } = useGarageContext();
  useOnChange(() => {
    selectedVehicleId = selectedVehicle?.id;
  }, [selectedVehicle]);
  useOnChange(async () => {
    context.setPendingVehicleDetailsFromGarageAdd(vehicle);
    const request = { type: EMemberLookupType.LicensePlate, licensePlateNumber: plate, licensePlateState: 'WI' };
    context.setMigratedPlanData(await findPlan(request));
  }, []);
  return migratedPlanData && <MigrationNavigator />;
}

function open(posPlanId: string, plate: string, vehicle?: PendingVehicleDetails, as = 'member') {
  const App = inCustomerApp(as, { params: { screen: EMigrationScreens.MembershipFound, params: { posPlanId } } });
  render(
    <App>
      <FoundPlan plate={plate} vehicle={vehicle} />
    </App>,
  );
}

const getAccount = (as = 'member') => {
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === `user-${as}`);
  if (!account) throw new Error('No such account.');
  return account;
};
const findVehicle = (plate: string, as?: string) =>
  getAccount(as).vehicles.find(({ license_plate_number }) => license_plate_number === plate);

beforeEach(() => {
  sandbox.data.branding.generalInformation.legacy_member_migration_strategy_id =
    ELegacyMemberMigrationId.SearchAndMigrate;
});

test('a plan becomes the membership of its car, paid once and from its next billing on; the others follow', async () => {
  open('P11', 'OLD101', TRUCK);
  await press("That's Me");
  await press('Next');
  await waitFor(() => expect(findVehicle('OLD101')).toMatchObject({ vif_id: 603 }));

  sandbox.failNext(JOIN, 500);
  await pay();
  await press('Close');
  await pay();

  await screen.findByText('We found additional plans associated with your account');
  expect(calls(JOIN)).toHaveLength(2);
  expect(calls(JOIN).at(-1)?.body).toMatchObject({
    modification: { vehicle: { posPlanId: 'P11' }, paymentMethodId: 'pm_visa_4242_user-member' },
  });
  expect(findVehicle('OLD101')?.subscription?.status).toBe('active');
  expect(screen.queryByText('Skip for now')).toBeNull();

  expect(screen.getAllByRole('button', { name: 'Migrate Plan' })).toHaveLength(2);
  await user.press(screen.getAllByRole('button', { name: 'Migrate Plan' })[0] as never);
  await screen.findByText('Is this your account?');
  screen.getByText('Bright Club');
});

test('what was paid for a term needs no card; whoever has one plan for all cars may leave them out, and can wash', async () => {
  getAccount().account_approach__c = EAccountApproach.ChargePerUser;
  sandbox.data.cards = [];
  sandbox.failNext('migrate-stripe-customer/migrate', 500);
  open('P13', 'OLD-103 ');
  await press("That's Me");
  expect(calls('migrate-stripe-customer/migrate')[0]?.body).toEqual({ posPlanImportId: 13 });
  await press('Skip');
  await screen.findByText(/^Expires on/);
  await press('Continue');

  await waitFor(() => expect(getRoute()[0]).toBe('Root'));
  expect(getRoute()[1]).toMatchObject({ screen: 'Wash' });
  expect(calls('create-user-subscription')[0]?.body).toMatchObject({ modification: { posPlanId: 'P13' } });
});

test('a car that stands in the garage already is not added again', async () => {
  const { vehicles } = getAccount();
  vehicles.push({ ...createVehicle(290, 'OLD102', 708, 7081), vin: SAMPLE_VIN });
  sandbox.data.branding.generalInformation.capture_vin_on_vehicle = true;
  open('P12', 'OLD102');
  await press("That's Me");
  await screen.findByRole('button', { name: 'WI OLD102' });
  screen.getByRole('button', { name: SAMPLE_VIN });
  await press('Next');
  await screen.findByText('Final Step');
  expect(vehicles).toHaveLength(2);
  expect(calls('modify-vehicle')[0]?.body).toMatchObject({ modification: { ignoreTransferDate: true } });
});

test('a plan without a plate can be for a car of the garage that has none, which keeps its own details', async () => {
  const { vehicles } = getAccount();
  vehicles.push(createVehicle(290, 'OWN290', 708, 7081));
  Object.assign(findPosPlan(sandbox.data, 'P12') ?? {}, { license_plate_number: null });
  open('P12', 'OLD101', TRUCK);
  await press('Edit license plate');
  const plate = screen.getByLabelText('License Plate Number');
  await user.type(plate, 'mbr201');
  await screen.findByText('Duplicate License Plate');
  await user.clear(plate);
  await user.type(plate, 'own290');
  await press('Update');
  await press("That's Me");
  await press('Next');
  await screen.findByText('Final Step');
  expect(vehicles).toHaveLength(2);
  expect(vehicles[1]).toMatchObject({ vehicleId: 290, vif_id: 708 });
});

test('whoever goes back from the payment and names another car mixes up no details', async () => {
  getAccount().vehicles.push({ ...createVehicle(290, 'OLD102', 708, 7081), license_plate_state: 'GA' });
  Object.assign(findPosPlan(sandbox.data, 'P12') ?? {}, { license_plate_number: null });
  open('P12', 'OLD101', TRUCK);
  const claimFor = async (state: string, number: string) => {
    await press('Edit license plate');
    await act(async () => fireEvent.changeText(screen.getByLabelText('License Plate Number'), number));
    fireEvent.press(screen.getByRole('combobox', { name: 'License Plate State' }));
    turnWheel(states.findIndex(({ value }) => value === state) + 1);
    await pressText('Done');
    await press('Update');
    await press("That's Me");
    await screen.findByRole('button', { name: `${state} ${number}` });
  };
  const payLater = async () => {
    await press('Next');
    await screen.findByText('Final Step');
    act(() => navigationRef.goBack());
    await screen.findByRole('button', { name: 'Next' });
    act(() => navigationRef.goBack());
  };

  await claimFor('WI', 'OLD102');
  screen.getByRole('button', { name: 'F-150' });
  await payLater();
  await claimFor('GA', 'OLD102');
  screen.getByRole('button', { name: 'Outback' });
  await payLater();
  await claimFor('WI', 'NEW290');
  expect(screen.queryByRole('button', { name: /Outback|F-150/ })).toBeNull();
});

const getPlates = () => getAccount().vehicles.map(({ license_plate_number }) => license_plate_number);

async function close() {
  await press('Close');
  await press('Confirm');
  await waitFor(() => expect(getRoute()).toEqual(['Root', { screen: 'Home' }]));
}

test('whoever corrects the plate after going back from the payment has one car, which goes when they leave', async () => {
  open('P11', 'OLD101', TRUCK);
  await press("That's Me");
  await press('Next');
  await screen.findByText('Final Step');
  act(() => navigationRef.goBack());
  await press('WI OLD101');
  await act(async () => fireEvent.changeText(screen.getByLabelText('License Plate Number'), 'OLD1O1'));
  await press('Update');
  await press('Next');
  await screen.findByText('Final Step');
  expect(getPlates()).toEqual(['MBR201', 'OLD1O1']);

  await close();
  expect(getPlates()).toEqual(['MBR201']);
});

test('whoever goes back while their car is being saved is not taken to its payment', async () => {
  open('P11', 'OLD101', TRUCK);
  await press("That's Me");
  const release = sandbox.holdNext('add-vehicles');
  await press('Next');
  await press('Go back');
  await act(async () => release());
  await waitFor(() => expect(selectedVehicleId).toBe(findVehicle('OLD101')?.vehicleId));
  await press("That's Me");
  await screen.findByRole('button', { name: 'Next' });
  expect(screen.queryByText('Final Step')).toBeNull();
});

test('whoever leaves keeps the car that they had, also one of which only the tag is known', async () => {
  getAccount().vehicles = [{ ...createVehicle(290, null), rfid: 'E28011' }];
  open('P11', 'OLD101');
  await screen.findByText('Is this your account?');
  await waitFor(() => expect(selectedVehicleId).toBe(290));
  await close();
  expect(getAccount().vehicles).toHaveLength(1);
});

test('of a car that the garage knows only by its plate, the customer tells the rest', async () => {
  getAccount().vehicles.push(createVehicle(290, 'OLD102'));
  open('P12', 'OLD102');
  await press("That's Me");
  await screen.findByRole('button', { name: 'WI OLD102' });
  for (const name of ['Year', 'Make', 'Model']) screen.getByRole('button', { name });
});

test('a plate that can not be looked up leaves the rest to the customer', async () => {
  sandbox.failNext('look-up-license-plate', 500);
  open('P11', 'OLD101');
  await press("That's Me");
  await screen.findByRole('button', { name: 'WI OLD101' });
  screen.getByRole('button', { name: 'Year' });
});
