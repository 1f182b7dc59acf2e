import { NavigationContext } from '@react-navigation/native';
import { subscribe } from '@sandbox/data/accounts';
import { getRoute } from '@test/getRoute';
import { inAttendantApp } from '@test/inAttendantApp';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { use } from 'react';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { EAccountApproach, EAccountType } from '@/common';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { ESelectMode } from '@/features/garage/ESelectMode';
import { GarageNavigatorAttendantApp } from './GarageNavigatorAttendantApp';

const user = userEvent.setup();

let serving: ReturnType<typeof useServed>;

function Garage() {
  serving = useServed();
  return use(NavigationContext) && <GarageNavigatorAttendantApp />;
}

const inMode = (selectMode?: ESelectMode, screen = EGarageScreens.Initial) => ({
  screen,
  params: selectMode && { selectMode },
});

function open(who: string, params: object = inMode(), more: object = {}) {
  render(<Garage />, { wrapper: inAttendantApp('attendant', { serving: who, params, ...more }) });
}

const COLORS = 'evox/get-color-data';
const EDIT = inMode(undefined, EGarageScreens.EditVehicle);

const findAccount = (id: string) => sandbox.data.accounts.find(({ external_id__c }) => external_id__c === id);

test.each([
  [ESelectMode.Wash, ['SelectWash']],
  [ESelectMode.AccountActions, ['AccountActions', { showAccountPicker: false, hideBackButton: true }]],
])('who picks a vehicle for "%s" serves it and goes on', async (mode, route) => {
  open('user-family', inMode(mode));
  await pressText(/FAM302/);
  await waitFor(() => expect(getRoute()).toEqual(route));
  expect(serving.getServed().vehicleId).toBe(302);
});

test('the vehicle that was chosen opens at the next press', async () => {
  open('user-new');
  await pressText(/NEW101/);
  expect(serving.served.vehicleId).toBe(101);
  await user.press(screen.getByText('WI NEW101'));
  expect(getRoute()).toEqual(['Garage', { screen: 'Edit Vehicle' }]);
});

test('the guest car is chosen by a press too, though it is the one shown where none is', async () => {
  open('user-new', inMode(ESelectMode.GoBack));
  await pressText('Guest Car');
  expect(serving.getServed()).toMatchObject({ vehicleId: null, isVehicleChosen: true });
});

test('members are known as such, also when the list of their accounts can not be loaded', async () => {
  sandbox.failAlways('user-accounts-overview', 500);
  open('user-member');
  expect(await screen.findByText('Gloss')).toBeVisible();
});

test('a vehicle without a plan can be removed', async () => {
  open('user-new', EDIT, { vehicleId: 101 });
  await press('Remove Vehicle');
  await press('Confirm');
  await waitFor(() => expect(findAccount('account-1')?.vehicles).toEqual([]));
});

test.each([
  ['not there yet', () => sandbox.holdNext(COLORS)],
  [
    'not to be had',
    () => {
      sandbox.failAlways(COLORS, 500);
      return () => {};
    },
  ],
])(
  'a corrected plate is all that changes, also while the make and colour of the vehicle are %s',
  async (_, disturb) => {
    const vehicle = findAccount('account-2')?.vehicles[0];
    const { vif_id, color_id } = vehicle ?? {};
    const release = disturb();
    open('user-member', inMode(undefined, EGarageScreens.ModifyVehicle), { vehicleId: 201 });
    await waitFor(() => expect(sandbox.requests.some(({ path }) => path.endsWith(COLORS))).toBe(true));
    await act(async () => release?.());

    await press('WI MBR201');
    await act(async () => fireEvent.changeText(screen.getByLabelText('License Plate Number'), 'NEW201'));
    await press('Update');
    await press('Modify');
    await waitFor(() => expect(vehicle?.license_plate_number).toBe('NEW201'));
    expect(vehicle).toMatchObject({ vif_id, color_id });
  },
);

test('who only shares the account adds no vehicles and opens none', async () => {
  open('user-milo', inMode(), { vehicleId: 301 });
  await screen.findByText(/FAM301/);
  expect(screen.queryByRole('button', { name: /add vehicle/i })).toBeNull();
});

test('a fleet keeps its vehicles: staff can only look at them', async () => {
  const fleet = findAccount('account-1');
  if (fleet) {
    fleet.account_type__c = EAccountType.Fleet;
    fleet.account_approach__c = EAccountApproach.ChargePerVehicleSingle;
    fleet.allow_pay_per_wash__c = false;
  }
  open('user-new', inMode(), { vehicleId: 101 });
  await pressText('WI NEW101');
  const params = { disableRemoveVehicle: true, disableUpdateVehicle: true };
  expect(getRoute()).toEqual(['Garage', { screen: 'Edit Vehicle', params }]);
  expect(screen.queryByText('Guest Car')).toBeNull();
});

test('the one plan of an account with a single vehicle is managed from that vehicle', async () => {
  const [account, price] = [findAccount('account-2'), sandbox.data.products[2]?.prices[0]];
  if (!account || !price) throw new Error('No sample member.');
  account.account_approach__c = EAccountApproach.ChargePerVehicleSingle;
  subscribe(account, price);
  open('user-member', EDIT, { vehicleId: 201 });
  expect(await screen.findByText('Active Plan')).toBeOnTheScreen();
  await press('Manage');
  expect(getRoute()).toEqual(['ManageMembership']);
});

test('another account of the customer brings its own vehicles, and another customer theirs', async () => {
  open('user-family');
  await screen.findByText(/FAM301/);
  await user.press(screen.getByText('Milligan Family'));
  const release = sandbox.holdNext('user/me-compressed');
  await pressText('Cabin');
  expect(screen.queryByText(/FAM301/)).toBeNull();
  await act(async () => release());
  expect(await screen.findByText(/CABIN1/)).toBeVisible();

  act(() => serving.serve({ userId: 'user-member' }));
  expect(screen.queryByText(/CABIN1/)).toBeNull();
  expect(await screen.findByText(/MBR201/)).toBeVisible();
});
