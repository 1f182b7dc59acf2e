import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { Site } from '@/features/locations/Site';
import { LocationAndVehicleDetails } from './LocationAndVehicleDetails';

jest.mock('@/sdk/image-size', () => ({ getImageSize: async () => ({ width: 800, height: 480 }) }));

/** The head of a page at the first site, for Marcus Ember. */
function open({ disabled = false } = {}) {
  const site = sandbox.data.sites[0] as Site;
  render(<LocationAndVehicleDetails location={site} disabled={disabled} />, { wrapper: inCustomerApp() });
}

test('the selected vehicle is shown with its plan, and a press opens the garage to choose another', async () => {
  open();
  expect(await screen.findByText('WI MBR201')).toBeTruthy();
  expect(await screen.findByText('Gloss')).toBeTruthy();
  expect(screen.getByText(/^Member since/)).toBeTruthy();

  fireEvent.press(screen.getByText('SWAP'));
  expect(getRoute()).toEqual(['GarageRoot', { screen: 'Initial', params: { selectMode: 'GoBack' } }]);
});

test('where the vehicle is settled, a press does nothing', async () => {
  open({ disabled: true });
  await pressText('Gloss');
  expect(screen.queryByText('SWAP')).toBeNull();
  expect(getRoute()).toEqual(['Here']);
});

test('a name of their own stands in place of the model', async () => {
  const vehicle = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member')?.vehicles[0];
  if (vehicle) vehicle.model_label_override = 'Old Faithful';
  open();
  expect(await screen.findByText('Old Faithful')).toBeTruthy();
});
