import * as library from 'expo-location';
import type * as Device from '.';

jest.mock('expo-location', () => ({
  LocationAccuracy: { Balanced: 3, High: 4, Highest: 6 },
  getForegroundPermissionsAsync: jest.fn(),
  getProviderStatusAsync: jest.fn(),
  getCurrentPositionAsync: jest.fn(),
  watchPositionAsync: jest.fn(async () => ({ remove() {} })),
}));

const phone = jest.mocked(library);
const device = jest.requireActual<typeof Device>('./index');

test.each([
  [true, 'an iPhone', { ios: { accuracy: 'reduced' } }],
  [false, 'an iPhone', { ios: { accuracy: 'full' } }],
  [true, 'an Android phone', { android: { accuracy: 'coarse' } }],
  [false, 'an Android phone', { android: { accuracy: 'fine' } }],
  [false, 'a browser', {}],
])('that the position is approximate is %s for %s with %j', async (isApproximate, _, details) => {
  phone.getForegroundPermissionsAsync.mockResolvedValue({ granted: true, ...details } as never);
  expect(await device.getLocationPermission()).toEqual({ granted: true, isApproximate });
});

test.each([
  ['Google helps to find', true, 3],
  ['satellites alone tell', false, 4],
])('a phone where %s the position is never asked to change its settings', async (_, networkAvailable, accuracy) => {
  phone.getProviderStatusAsync.mockResolvedValue({ networkAvailable } as never);
  await device.getPosition();
  device.watchPosition(jest.fn(), jest.fn());
  await new Promise(process.nextTick);
  const expected = expect.objectContaining({ accuracy, mayShowUserSettingsDialog: false });
  expect(phone.getCurrentPositionAsync).toHaveBeenLastCalledWith(expected);
  expect(phone.watchPositionAsync).toHaveBeenLastCalledWith(expected, expect.anything(), expect.anything());
});
