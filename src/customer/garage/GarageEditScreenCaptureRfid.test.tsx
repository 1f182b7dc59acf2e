import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { placePhone } from '@test/phoneLocation';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useIntegrationContext } from '@/core';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import { camerasForTests } from '@/sdk/camera/cameraForTests';
import { GarageEditScreenCaptureRfid } from './GarageEditScreenCaptureRfid';

jest.mock('@/sdk/camera', () => jest.requireActual('@/sdk/camera/cameraForTests'));

const user = userEvent.setup();

const CAPITOL_EAST = { latitude: 43.1012, longitude: -89.3521 };

const getVehicle = () => sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member')?.vehicles[0];

const getSaves = () => sandbox.requests.filter(({ path }) => path.endsWith('/set-vehicle-rfid'));

/** People get there from the page of a vehicle, when all is loaded. */
function Screen() {
  const { selectedVehicle } = useGarageContext();
  const { currentLocation } = useLocationContext();
  const { loadingActiveIntegrations } = useIntegrationContext();
  return selectedVehicle?.id && currentLocation && !loadingActiveIntegrations && <GarageEditScreenCaptureRfid />;
}

test('a scanned tag is checked by the user, saved on the vehicle and the screen left', async () => {
  placePhone(CAPITOL_EAST);
  render(<Screen />, { wrapper: inCustomerApp() });
  await screen.findByText('RFID Tag Scan');
  await waitFor(() => expect(camerasForTests.scanner).toBeDefined());
  await act(async () => camerasForTests.scanner?.onReady());
  await act(async () => camerasForTests.scanner?.onScan('$A 12345678901'));

  expect(await screen.findByLabelText('RFID Tag')).toHaveDisplayValue('12345+678901');
  expect(getSaves()).toEqual([]);
  await user.press(screen.getByText('Save'));
  await waitFor(() => expect(getRoute()).toEqual(['Root']));
  expect(getVehicle()).toMatchObject({ rfid: '12345+678901', rfid_integration_id: 4 });
});

async function enter(rfid: string) {
  fireEvent.changeText(await screen.findByLabelText('RFID Tag'), rfid);
  await user.press(screen.getByText('Save'));
}

test('a number that the site has no tags for is not saved, and one that the server refuses can be entered anew', async () => {
  placePhone(CAPITOL_EAST);
  const other = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-family')?.vehicles[0];
  if (other) other.rfid = '12345+678901';
  render(<Screen />, { wrapper: inCustomerApp() });
  await pressText('Enter Manually');
  fireEvent.changeText(await screen.findByLabelText('RFID Tag'), 'AB12CD34');
  await screen.findByText('Invalid RFID Tag');

  sandbox.failNext('set-vehicle-rfid', 500, { message: '' });
  await enter('12345+678901');
  await screen.findByText(/^The RFID number failed to save/);
  await user.press(screen.getByText('Re-Enter RFID Tag'));

  await enter('12345+678901');
  await screen.findByText('This tag belongs to another vehicle.');
  await user.press(screen.getByText('Re-Enter RFID Tag'));
  expect(screen.getByLabelText('RFID Tag')).toHaveDisplayValue('12345+678901');
});

test('away from a site that reads tags nothing is sent', async () => {
  render(<Screen />, { wrapper: inCustomerApp() });
  await pressText('Enter Manually');
  await enter('12345+678901');
  await screen.findByText('No integration found for your current location.');
  expect(getSaves()).toEqual([]);
});
