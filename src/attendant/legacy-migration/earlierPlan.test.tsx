import { saveCard } from '@sandbox/billing/cards';
import { posPlan } from '@sandbox/data/posCustomers';
import { getRoute } from '@test/getRoute';
import { inAttendantApp } from '@test/inAttendantApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { EAccountApproach, EAccountType, EFindPlanResultStatus, ELegacyMemberMigrationId } from '@/common';
import { useOnChange } from '@/core';
import { useMigrationContext } from '@/features/legacy-migration/MigrationContext';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { useProductsContext } from '@/features/products/ProductsContext';
import { AttendantWizardMigrateCheckoutScreen as Checkout } from './AttendantWizardMigrateCheckoutScreen';
import { AttendantWizardMigrateMemberFoundScreen as MemberFound } from './AttendantWizardMigrateMemberFoundScreen';
import { ZudLegacyMigratorAttendantApp } from './ZudLegacyMigratorAttendantApp';

let served: ReturnType<typeof useServed>['served'];

/** Once the plan was found, and taken for theirs. */
function Found({ Screen }: { Screen: ComponentType }) {
  served = useServed().served;
  const { setMigratedPlanData } = useMigrationContext();
  const { selectedPrice, setSelectedProduct, setSelectedPrice } = usePlanSignup();
  const product = useProductsContext().findPriceProduct(101);

  useOnChange(() => {
    if (!product) return;
    setMigratedPlanData({ status: EFindPlanResultStatus.Success, plan: posPlan(11, 'OLD101') });
    setSelectedProduct(product);
    setSelectedPrice(product.prices[0] ?? null);
  }, [product?.id]);
  return selectedPrice && <Screen />;
}

const findVehicles = () => sandbox.data.accounts.find(({ holderId }) => holderId === 'user-new')?.vehicles ?? [];

function open(Screen: ComponentType, options: Parameters<typeof inAttendantApp>[1]) {
  sandbox.data.branding.generalInformation.legacy_member_migration_strategy_id =
    ELegacyMemberMigrationId.SearchAndMigrate;
  const params = { posPlanId: 'P11', ...options?.params };
  render(<Found Screen={Screen} />, { wrapper: inAttendantApp('attendant', { ...options, params }) });
}

const newVehicle = {
  license_plate_state: 'WI',
  license_plate_number: 'OLD101',
  year: 2021,
  color: { id: 1033, vif_id: 103, name: 'Red' },
};

test('the earlier plan of a car that staff have just described is for that car, not for the one served before', async () => {
  open(MemberFound, { serving: 'user-new', vehicleId: 101, params: { newVehicle } });
  await press("That's Me");
  await waitFor(() => expect(getRoute()).toMatchObject(['AttendantWizard', { screen: 'MigrateCheckout' }]));
  const added = findVehicles()[1];
  expect(added).toMatchObject({ license_plate_number: 'OLD101', vif_id: 103 });
  expect(served.vehicleId).toBe(added?.vehicleId);
});

const OLD = { license_plate_number: 'OLD101', license_plate_state: 'WI' };

test.each<[string, object, object | undefined, RegExp, object]>([
  [
    'another car than the only one, which nobody has chosen',
    { isVehicleChosen: false },
    undefined,
    /a new vehicle: WI OLD101/,
    OLD,
  ],
  [
    'another car of theirs, which nobody has chosen',
    { isVehicleChosen: false },
    { vehicleId: 102, ...OLD },
    /customer's vehicle: WI OLD101/,
    { vehicleId: 102 },
  ],
  [
    'the car that staff have chosen',
    {},
    { vehicleId: 102, ...OLD },
    /selected vehicle: .*WI NEW101/,
    { vehicleId: 101 },
  ],
])('an earlier plan is for %s, and staff read so', async (_, choice, other, note, car) => {
  const vehicles = findVehicles();
  if (other) vehicles.push({ ...vehicles[0], ...other } as (typeof vehicles)[0]);
  open(MemberFound, { serving: 'user-new', vehicleId: 101, ...choice });
  expect(await screen.findByText(note)).toBeOnTheScreen();
  await press("That's Me");
  await waitFor(() => expect(getRoute()).toMatchObject(['AttendantWizard', { screen: 'MigrateCheckout' }]));
  expect(findVehicles().find(({ vehicleId }) => vehicleId === served.vehicleId)).toMatchObject(car);
});

test('staff can choose another car for the plan of one that the customer no longer has', async () => {
  open(MemberFound, { serving: 'user-new', vehicleId: 101, isVehicleChosen: false });
  await press('Select Another Vehicle');
  expect(getRoute()).toMatchObject(['Garage', { screen: 'Initial' }]);
});

test('a chosen car is not called the guest car while its details load', async () => {
  sandbox.holdNext('get-color-data');
  open(MemberFound, { serving: 'user-new', vehicleId: 101 });
  expect(await screen.findByText('This plan goes to the selected vehicle: WI NEW101')).toBeOnTheScreen();
});

test.each<[string, Parameters<typeof open>[1]]>([
  ['all have a plan of their own', { serving: 'user-member', vehicleId: 201, isVehicleChosen: false }],
  ['they have just described the one', { serving: 'user-new', vehicleId: 101, params: { newVehicle } }],
])('staff are offered no other car where %s', async (_, options) => {
  open(MemberFound, options);
  await screen.findByText(/a new vehicle: WI OLD101/);
  expect(screen.queryByRole('button', { name: 'Select Another Vehicle' })).toBeNull();
});

test("a plan that is the account's own is for no car in particular, and staff are told of none", async () => {
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-new');
  if (account) account.account_approach__c = EAccountApproach.ChargePerUser;
  open(MemberFound, { serving: 'user-new', vehicleId: 101 });
  expect(await screen.findByRole('button', { name: "That's Me" })).toBeEnabled();
  expect(screen.queryByText(/This plan/)).toBeNull();
});

test('nobody brings a plan along into a garage that is only shared with them', async () => {
  open(MemberFound, { serving: 'user-milo', vehicleId: 304 });
  await press("That's Me");
  expect(await screen.findByText(/only shared with the customer/)).toBeOnTheScreen();
  expect(getRoute()[0]).toBe('Here');
});

test('where the saved card is too old to be charged, the checkout asks for it anew', async () => {
  open(Checkout, { serving: 'user-member' });
  expect(await screen.findByText(/4242/)).toBeOnTheScreen();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Checkout' })).toBeEnabled());
  await press('Checkout');
  await press('Capture Card Manually');
  await press('Save card');
  await waitFor(() => expect(sandbox.requests.some(({ path }) => path.endsWith('list-payment-methods'))).toBe(true));
  expect(sandbox.charges).toHaveLength(0);
});

test.each([
  ['a fleet whose cars have a plan each', { account_type__c: EAccountType.Fleet }],
  ['an account that can join none', { account_approach__c: EAccountApproach.ChargePerVehicleSingle }],
])('%s can have all earlier plans taken over at once', async (_, changes) => {
  Object.assign(sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member') ?? {}, changes);
  open(ZudLegacyMigratorAttendantApp, { serving: 'user-member', vehicleId: 201 });
  expect(await screen.findByText("You're all set!")).toBeOnTheScreen();
});

test('a fleet that has just brought its plan along is not refused that one', async () => {
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-new');
  if (account) account.account_type__c = EAccountType.Fleet;
  const acceptance = { userId: 'user-new', createddate: new Date().toISOString() };
  for (const { acceptances } of sandbox.data.acknowledgments) acceptances.push(acceptance);
  saveCard(sandbox.data, 'user-new');
  open(Checkout, { serving: 'user-new', vehicleId: 101 });
  await waitFor(() => expect(screen.getByRole('button', { name: 'Checkout' })).toBeEnabled());

  // Whether there are further plans is still on its way.
  sandbox.holdNext('query/users');
  await press('Checkout');
  expect(await screen.findByText('Purchase complete!!')).toBeOnTheScreen();
  expect(screen.queryByText(/fleet has a plan of its own/)).toBeNull();
});
