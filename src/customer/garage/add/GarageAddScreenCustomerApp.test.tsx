import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { use } from 'react';
import { type EvoxData, EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import { GarageAddScreenCustomerApp } from './GarageAddScreenCustomerApp';

let vehicleData: EvoxData;

function Screen() {
  vehicleData = use(EvoxDataContext);
  return <GarageAddScreenCustomerApp />;
}

const getVehicles = () => sandbox.data.accounts.find(({ holderId }) => holderId === 'user-new')?.vehicles;

test.each([
  ['to the plans', () => {}, 'PlanRoot'],
  [
    'back where its site sells no plans',
    () => {
      for (const site of sandbox.data.sites) site.allow_membership_sales = false;
    },
    'Root',
  ],
  ['back where the tenant has no plans', () => sandbox.data.products.splice(0), 'Root'],
])('a new car leads %s', async (_, prepare, route) => {
  prepare();
  render(<Screen />, { wrapper: inCustomerApp('new') });
  await screen.findByRole('button', { name: 'Add' });
  const color = { id: 6021, vif_id: 602, name: 'Lake Blue' };
  const plate = { license_plate_state: 'WI', license_plate_number: 'NORA1' };
  const vehicle = { year: 2020, make: 'Ford', model: 'Escape', body: 'SUV', color, ...plate };
  await act(() => vehicleData.setVehicleInitialValues(vehicle));
  await press('Add');
  await waitFor(() => expect(getVehicles()).toHaveLength(2));
  await act(() => new Promise(resolve => setTimeout(resolve, 300)));
  expect(getRoute()[0]).toBe(route);
});
