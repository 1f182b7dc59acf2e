import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { HILLDALE, MONONA, ON_THE_ROAD, placePhone } from '@test/phoneLocation';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { EkLocationNotFoundScreen } from '@/customer/wash-tab/find-location/EkLocationNotFoundScreen';
import { WashNavigatorWithVOvevAndLocationGuard } from '@/customer/wash-tab/WashNavigatorWithVOvevAndLocationGuard';
import { openAppSettings } from '@/sdk/app-settings';
import { camerasForTests } from '@/sdk/camera/cameraForTests';
import * as location from '@/sdk/location';
import { LocationPermissionsGuard } from './LocationPermissionsGuard';
import { VOvevPermissionsGuard } from './VOvevPermissionsGuard';

jest.mock('@/sdk/camera', () => jest.requireActual('@/sdk/camera/cameraForTests'));
jest.mock('@/sdk/app-settings', () => ({ openAppSettings: jest.fn(async () => {}) }));

const open = () =>
  render(
    <LocationPermissionsGuard>
      <VOvevPermissionsGuard>
        <Text>Washes</Text>
      </VOvevPermissionsGuard>
    </LocationPermissionsGuard>,
    { wrapper: inCustomerApp() },
  );

test('a phone whose location is switched off can be tried again', async () => {
  placePhone(undefined);
  open();
  expect(await screen.findByText(/location services are not enabled on your phone/)).toBeOnTheScreen();
  placePhone(MONONA);
  await press('Retry');
  expect(await screen.findByText('Washes')).toBeOnTheScreen();
});

test('a refused location is asked for again, and given in the settings once the system no longer asks', async () => {
  const refuse = (canAskAgain: boolean) => async () => ({
    status: 'denied' as never,
    granted: false,
    canAskAgain,
    isApproximate: false,
  });
  const request = jest.spyOn(location, 'requestLocationPermission').mockImplementation(refuse(true));
  jest.spyOn(location, 'getLocationPermission').mockImplementation(refuse(true));
  open();
  expect(await screen.findByText(/requires permissions to access location services/)).toBeOnTheScreen();
  request.mockImplementation(refuse(false));
  await press('Grant Permissions');
  await press('Open app settings');
  expect(openAppSettings).toHaveBeenCalled();

  request.mockRestore();
  await press('Retry');
  expect(await screen.findByText('Washes')).toBeOnTheScreen();
});

test('where the gate is scanned there are no washes without a camera', async () => {
  camerasForTests.permission = 'undetermined';
  placePhone(HILLDALE);
  open();
  expect(await screen.findByText(/requires permissions to access camera services/)).toBeOnTheScreen();
  await press('Grant Permissions');
  expect(await screen.findByText('Washes')).toBeOnTheScreen();
});

test('a vacuum that is being ordered is not lost because the phone takes itself for off the site', async () => {
  placePhone(HILLDALE);
  const vacuum = sandbox.data.washTypes.find(({ id }) => id === 5);
  if (vacuum) vacuum.price__c = 3;
  const release = sandbox.holdNext('initiate-checkout');
  render(<WashNavigatorWithVOvevAndLocationGuard />, { wrapper: inCustomerApp() });
  await press('Vacuum');
  placePhone({ ...HILLDALE, latitude: HILLDALE.latitude + 0.0032 });
  release();
  await waitFor(() => expect(getRoute()).toMatchObject(['WashWizard', { screen: 'PayPerWash' }]));
});

test('who lets the app know the neighbourhood alone reads why they are at no site', async () => {
  placePhone(ON_THE_ROAD, { isApproximate: true });
  render(<EkLocationNotFoundScreen />, { wrapper: inCustomerApp() });
  expect(await screen.findByText(/^Turn on precise location in the settings/)).toBeOnTheScreen();
  await press('Open Settings');
  expect(openAppSettings).toHaveBeenCalled();
});
