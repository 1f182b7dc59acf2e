import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useAddVehicleCustomerApp } from '@/customer/garage/add/useAddVehicleCustomerApp';
import { EMigrationScreens } from '@/customer/routes/EMigrationScreens';
import { useGarageContext } from '@/features/garage/GarageContext';
import { MigrationNavigator } from './MigrationNavigator';

const user = userEvent.setup();

let garage: ReturnType<typeof useGarageContext> | undefined;
let addPlate: ReturnType<typeof useAddVehicleCustomerApp>['addVehicleLicensePlateOnlyAndSelect'];

function GarageForTests() {
  garage = useGarageContext();
  addPlate = useAddVehicleCustomerApp().addVehicleLicensePlateOnlyAndSelect;
  return null;
}

const getPlates = () =>
  sandbox.data.accounts
    .filter(({ holderId }) => holderId === 'user-new')
    .flatMap(({ vehicles }) => vehicles.map(({ license_plate_number }) => license_plate_number));

async function openAtPayment() {
  garage = undefined;
  // Nothing to sign first.
  sandbox.data.acknowledgments.splice(0);
  const App = inCustomerApp('new', {
    params: { screen: EMigrationScreens.ConfirmPayment, params: { posPlanId: 'P11' } },
  });
  render(
    <App>
      <GarageForTests />
      <MigrationNavigator />
    </App>,
  );
  await waitFor(() => expect(garage?.selectedVehicle?.id).toBe(101));
}

async function close() {
  await user.press(await screen.findByRole('button', { name: 'Close' }));
  await user.press(await screen.findByRole('button', { name: 'Confirm' }));
  await waitFor(() => expect(getRoute()).toEqual(['Root', { screen: 'Home' }]));
}

test('whoever leaves before the payment keeps the vehicle that they had', async () => {
  await openAtPayment();
  await close();
  expect(getPlates()).toEqual(['NEW101']);
});

test('a vehicle that was only added for the plan goes with it', async () => {
  await openAtPayment();
  await act(() => addPlate({ license_plate_state: 'WI', license_plate_number: 'OLD101' }));
  await waitFor(() => expect(garage?.selectedVehicle?.accountVehicle.vehicle?.license_plate_number).toBe('OLD101'));
  await close();
  expect(getPlates()).toEqual(['NEW101']);
});
