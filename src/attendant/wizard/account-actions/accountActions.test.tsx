import { getRoute } from '@test/getRoute';
import { inAttendantApp } from '@test/inAttendantApp';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen, waitFor } from '@testing-library/react-native';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { EAccountApproach, EAccountType, ELegacyMemberMigrationId, EZudUserLegacyMigrationStatusId } from '@/common';
import { MemberAccountActionScreen } from './MemberAccountActionScreen';

let served: ReturnType<typeof useServed>['served'];

function Actions() {
  served = useServed().served;
  return <MemberAccountActionScreen />;
}

function open(serving: string, options: Parameters<typeof inAttendantApp>[1] = {}) {
  render(<Actions />, { wrapper: inAttendantApp('attendant', { serving, ...options }) });
}

const params = { showAccountPicker: true };

function findAccount(id: string) {
  const account = sandbox.data.accounts.find(({ external_id__c }) => external_id__c === id);
  if (!account) throw new Error(`No account ${id}.`);
  return account;
}

test('of several accounts the one with a membership is served', async () => {
  const family = findAccount('account-3');
  const cabin = findAccount('account-7');
  [cabin.vehicles, family.vehicles] = [family.vehicles, cabin.vehicles];
  open('user-family', { params });
  expect(await screen.findByText('Cabin')).toBeVisible();
  expect(served.customer).toEqual({ userId: 'user-family', accountId: 'account-7' });
  expect(screen.queryByText('Choose an account to manage')).toBeNull();
});

test('staff choose where no account has a membership, and go on with that one', async () => {
  findAccount('account-3').vehicles = [];
  open('user-family', { params });
  expect(await screen.findByText('Choose an account to manage')).toBeVisible();
  await pressText('Cabin');
  await waitFor(() => expect(served.customer?.accountId).toBe('account-7'));
  expect(await screen.findByRole('button', { name: 'Start a Wash' })).toBeVisible();
});

test('a member with one car is known as one, also when they were found by name', async () => {
  const member = findAccount('account-2');
  member.vehicles = member.vehicles.filter(({ vehicleId }) => vehicleId === 201);
  open('user-member', { params });
  expect(await screen.findByText('GLOSS')).toBeVisible();
  expect(served.vehicleId).toBe(201);
});

test('whoever was found by name and has several cars is no stranger: staff are led to choose one', async () => {
  open('user-family', { params });
  await pressText('Milligan Family');
  await pressText('Choose a Vehicle');
  expect(getRoute()).toEqual(['Garage', { screen: 'Initial', params: { selectMode: 'GoBack' } }]);
  expect(screen.queryByText('RETAIL')).toBeNull();
});

test('staff who have chosen the guest car keep it', async () => {
  open('user-new', { vehicleId: null, isVehicleChosen: true });
  expect(await screen.findByText('RETAIL')).toBeVisible();
  expect(served.vehicleId).toBeNull();
});

test('whose accounts can not be loaded can be tried again', async () => {
  sandbox.failNext('user-accounts-overview', 500);
  open('user-member', { params });
  await pressText('Try again');
  expect(await screen.findByRole('button', { name: 'Start a Wash' })).toBeVisible();
});

test('what is offered depends on the account', async () => {
  const member = findAccount('account-2');
  member.account_approach__c = EAccountApproach.ChargePerVehicleSingle;
  sandbox.data.branding.generalInformation.account_standard_approach__c = EAccountApproach.ChargePerVehicleSingle;
  open('user-member', { vehicleId: 201 });
  await press('Modify Vehicle');
  expect(getRoute()).toEqual(['Garage', { screen: 'Modify Vehicle' }]);
  expect(screen.queryByText('Add New Vehicle & Plan')).toBeNull();
});

test('an account that can join no plan gets its earlier one where the server moves it, else staff read why not', async () => {
  sandbox.data.branding.generalInformation.legacy_member_migration_strategy_id =
    ELegacyMemberMigrationId.SearchAndMigrate;
  for (const account of sandbox.data.accounts) account.account_approach__c = EAccountApproach.ChargePerVehicleSingle;
  const setStatus = (status: EZudUserLegacyMigrationStatusId | null) => {
    for (const user of sandbox.data.users) user.zud_user_legacy_migration_status_id = status;
  };
  setStatus(EZudUserLegacyMigrationStatusId.NOT_MIGRATED);
  sandbox.failNext('check-can-migrate', 500);
  open('user-new');
  await press('Migrate Legacy Membership');
  expect(await screen.findByText(/Please try again/)).toBeVisible();
  await press('Close');

  setStatus(null);
  await press('Migrate Legacy Membership');
  expect(await screen.findByText(/can neither join nor change a plan/)).toBeVisible();
  await press('Close');

  setStatus(EZudUserLegacyMigrationStatusId.NOT_MIGRATED);
  await press('Migrate Legacy Membership');
  await waitFor(() => expect(getRoute()).toEqual(['ZudLegacyMigrator']));
});

test('a fleet whose cars have a plan each gets one for another car', async () => {
  findAccount('account-2').account_type__c = EAccountType.Fleet;
  open('user-member', { vehicleId: 201 });
  await press('Add New Vehicle & Plan');
  expect(getRoute()).toEqual(['SelectPlan']);
  expect(served.vehicleId).toBeNull();
});

test('who shares the account of somebody else can only wash', async () => {
  open('user-milo');
  expect(await screen.findByRole('button', { name: 'Start a Wash' })).toBeVisible();
  expect(screen.queryByRole('button', { name: 'Manage Membership' })).toBeNull();
});

test('a member is known as one before the make and colour of their car are there', async () => {
  const release = sandbox.holdNext('evox/get-color-data');
  open('user-member', { vehicleId: 201 });
  expect(await screen.findByText('WI MBR201')).toBeVisible();
  expect(await screen.findByText('GLOSS')).toBeVisible();
  release();
  expect(await screen.findByText('RAV4')).toBeVisible();
});
