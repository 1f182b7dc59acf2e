import { createVehicle, type SandboxAccount } from '@sandbox/data/accounts';
import { inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { EAccountType } from '@/common';
import { PauseLoading } from '@/core';
import { changeVehicleForm } from '@/features/vehicle-form/state/changeVehicleForm';
import { useVehicleFormContext } from '@/features/vehicle-form/state/VehicleFormContext';
import { VehicleVerificationGuard } from './VehicleVerificationGuard';

/** Marcus Ember, with vehicles of which only the plate is known. */
function signIn(plates: string[], migrated: object[], more: Partial<SandboxAccount> = {}) {
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member');
  account?.vehicles.push(...plates.map((plate, index) => createVehicle(5000 + index, plate)));
  Object.assign(account ?? {}, more);
  sandbox.data.tables.migratedVehicle = migrated as never;
  render(
    <>
      <Form />
      <VehicleVerificationGuard>
        <PauseLoading>
          <Text>Inside</Text>
        </PauseLoading>
      </VehicleVerificationGuard>
    </>,
    { wrapper: inCustomerApp() },
  );
}

let form: ReturnType<typeof useVehicleFormContext>;

/** The colours stand on a screen of their own. */
function Form() {
  form = useVehicleFormContext();
  return null;
}

const RECORD = { migrated_year: 2014, migrated_make: 'Honda', migrated_model: 'Civic', migrated_body: 'Sedan' };
const RED = { id: 5045, vif_id: 504, name: 'Red' };
const toMember = (key: string) => ({ userId: `user-${key}`, priceId: null });
const wasAsked = () => sandbox.requests.some(({ path }) => path.endsWith('query/migratedVehicle'));

test('a vehicle of the earlier system is shown with its present plate, and keeps the customer outside', async () => {
  signIn(['OLD1'], [{ vehicle_id: 5000, ...RECORD, license_plate_state: 'IL', license_plate_number: 'WRONG' }]);
  expect(await screen.findByRole('heading', { name: 'Verify your vehicle information' })).toBeVisible();
  for (const text of ['2014', 'Honda', 'Civic', 'Sedan', 'WI OLD1']) {
    expect(await screen.findByText(text)).toBeVisible();
  }
  // The colour isn't known.
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  expect(screen.queryByText('Inside')).toBeNull();
});

test('a vehicle that the customer has added by its plate needs no verification', async () => {
  signIn(['OWN1'], [{ vehicle_id: 9, ...RECORD }]);
  expect(await screen.findByText('Inside')).toBeVisible();
  expect(wasAsked()).toBe(true);
});

test('who has only described vehicles does not wait for an answer', async () => {
  signIn([], []);
  expect(await screen.findByText('Inside')).toBeVisible();
  expect(wasAsked()).toBe(false);
});

test.each([
  ['shares the garage of somebody else', { holderId: 'user-family', members: ['family', 'member'].map(toMember) }],
  ['washes with a fleet', { account_type__c: EAccountType.Fleet }],
])('who %s is not asked about its vehicles', async (_, account) => {
  signIn(['OLD1'], [{ vehicle_id: 5000, ...RECORD }], account);
  expect(await screen.findByText('Inside')).toBeVisible();
});

test.each([
  ['its plate', { license_plate_state: null, license_plate_number: null }],
  ['the state of its plate', { license_plate_state: null }],
])('a vehicle that came without %s is not saved without it, but can wait', async (_, lack) => {
  signIn([], [{ vehicle_id: 5000, ...RECORD }], { vehicles: [{ ...createVehicle(5000, 'OLD1'), ...lack }] });
  await screen.findByText('Sedan');
  await act(() => changeVehicleForm(form, { color: RED }));
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await press('Skip');
  expect(await screen.findByText('Inside')).toBeVisible();
});

test('who has described a vehicle that cannot be saved gets in without it', async () => {
  // Somebody else has the plate by now.
  sandbox.data.accounts.find(({ holderId }) => holderId === 'user-new')?.vehicles.push(createVehicle(7000, 'OLD1'));
  signIn(['OLD1'], [{ vehicle_id: 5000, ...RECORD }]);
  await screen.findByText('Sedan');
  expect(screen.queryByRole('button', { name: 'Skip' })).toBeNull();
  await act(() => changeVehicleForm(form, { color: RED }));
  await press('Continue');
  expect(await screen.findByText('The plate WI-OLD1 belongs to another vehicle.')).toBeVisible();
  await press('Close');

  // An answer that comes when they are inside would bring this screen back.
  const release = sandbox.holdNext('modify-vehicle');
  await press('Continue');
  expect(screen.getByRole('button', { name: 'Skip' })).toBeDisabled();
  release();
  await press('Close');
  await press('Skip');
  expect(await screen.findByText('Inside')).toBeVisible();
});

test('nobody is kept outside by a failure', async () => {
  sandbox.failNext('query/migratedVehicle', 500);
  signIn(['OLD1'], [{ vehicle_id: 5000, ...RECORD }]);
  expect(await screen.findByText('Inside')).toBeVisible();
});
