import { ThemeForTests } from '@test/renderWithTheme';
import { sandbox } from '@test/sandbox';
import { UserSessionForTests } from '@test/UserSessionForTests';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { LoggedAuthIdStateProvider, useLoggedAuthIdState } from '@/core';
import { LocationContextProvider } from '@/features/locations/LocationContext';
import { getCellularGeneration } from '@/sdk/cellular';
import { LogMiddleware } from './LogMiddleware';

jest.mock('@/sdk/cellular', () => ({
  getCarrierName: async () => 'Badger Mobile',
  getCellularGeneration: jest.fn(async () => 'CELLULAR_4G'),
}));

let forgetLogin = () => {};

function SignOut() {
  const [, merge] = useLoggedAuthIdState();
  forgetLogin = () => merge({ loggedAuthId: undefined });
  return null;
}

const signedIn = (location: object) => (
  <ThemeForTests>
    <LoggedAuthIdStateProvider initial={{}} set={() => {}}>
      <SignOut />
      <UserSessionForTests as="member">
        <LocationContextProvider value={location as never}>
          <LogMiddleware>
            <Text>Inside</Text>
          </LogMiddleware>
        </LocationContextProvider>
      </UserSessionForTests>
    </LoggedAuthIdStateProvider>
  </ThemeForTests>
);

const permission = (granted?: boolean, more?: object) => ({
  permissionState: {
    isCheckingPermissions: false,
    hasServicesEnabled: true,
    permissionData: granted === undefined ? undefined : { granted },
    ...more,
  },
});

/** Each begins with a look at the phone's network. */
const countLogins = () => jest.mocked(getCellularGeneration).mock.calls.length;

test.each([
  ['who denies their location', permission(false)],
  ['whose phone has no location switched on', permission(undefined, { hasServicesEnabled: false })],
])('a customer %s is logged without it', async (_, location) => {
  render(signedIn(location));
  await waitFor(() => expect(sandbox.data.reports.logins).toHaveLength(1));
  expect(sandbox.data.reports.logins[0]).toMatchObject({
    device_type__c: 'iOs',
    ota_and_build_version: '1.0.0 test',
    carrier_name: 'Badger Mobile',
    cellular_generation: 'CELLULAR_4G',
  });
  expect(sandbox.data.reports.logins[0]).not.toHaveProperty('latitude');
});

test('a customer who shares their location is logged once per sign-in, when their site is known', async () => {
  const granted = { ...permission(true), userLatitude: 43.1, userLongitude: -89.4 };
  const view = render(signedIn(permission(undefined)));
  await screen.findByText('Inside');
  view.rerender(signedIn({ ...granted, loadingClosestLocationByGeoLocation: true }));
  expect(countLogins()).toBe(0);

  view.rerender(signedIn({ ...granted, closestLocationByGeoLocation: sandbox.data.sites[1] }));
  await waitFor(() => expect(sandbox.data.reports.logins).toHaveLength(1));
  const { external_id__c } = sandbox.data.sites[1] ?? {};
  const place = { latitude: 43.1, longitude: -89.4, closest_location_external_id: external_id__c };
  expect(sandbox.data.reports.logins[0]).toMatchObject(place);

  view.rerender(signedIn({ ...granted, currentLocation: sandbox.data.sites[0] }));
  expect(countLogins()).toBe(1);

  act(() => forgetLogin());
  await waitFor(() => expect(sandbox.data.reports.logins).toHaveLength(2));
});

test('a login whose network cannot be read is not tried again', async () => {
  jest.mocked(getCellularGeneration).mockRejectedValueOnce(new Error('No modem'));
  const view = render(signedIn(permission(false)));
  await screen.findByText('Inside');
  await act(async () => {});
  view.rerender(signedIn({ ...permission(false), currentLocation: sandbox.data.sites[0] }));
  expect(countLogins()).toBe(1);
});
