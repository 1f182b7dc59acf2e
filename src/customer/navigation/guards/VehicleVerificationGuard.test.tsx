import { createVehicle } from '@sandbox/data/accounts';
import { inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { VehicleVerificationGuard } from './VehicleVerificationGuard';

/** Marcus Ember, with vehicles of which only the plate is known. */
function signIn(plates: string[], migrated: object[]) {
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member');
  account?.vehicles.push(...plates.map((plate, index) => createVehicle(5000 + index, plate)));
  sandbox.data.tables.migratedVehicle = migrated as never;
  render(
    <VehicleVerificationGuard>
      <Text>Inside</Text>
    </VehicleVerificationGuard>,
    { wrapper: inCustomerApp() },
  );
}

const RECORD = { migrated_year: 2014, migrated_make: 'Honda', migrated_model: 'Civic', migrated_body: 'Sedan' };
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

test('nobody is kept outside by a failure', async () => {
  sandbox.failNext('query/migratedVehicle', 500);
  signIn(['OLD1'], [{ vehicle_id: 5000, ...RECORD }]);
  expect(await screen.findByText('Inside')).toBeVisible();
});
