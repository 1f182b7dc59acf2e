import { requestForegroundPermissionsAsync } from 'expo-location';
// biome-ignore lint/correctness/useReactNativePlatformComponents: tests are in no bundle
import { PermissionsAndroid, Platform } from 'react-native';
import type * as Device from '@/sdk/location';
import { preparePrinting } from '@/sdk/receipt-printer/preparePrinting.android';

jest.mock('expo-location', () => ({ requestForegroundPermissionsAsync: jest.fn() }));
const { requestLocationPermission } = jest.requireActual<typeof Device>('@/sdk/location');

test('on Android a question waits until the one before it is answered, or has failed', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(35);
  const ask = jest.spyOn(PermissionsAndroid, 'requestMultiple').mockResolvedValue({} as never);
  let fail = (_: Error) => {};
  jest.mocked(requestForegroundPermissionsAsync).mockReturnValue(new Promise((_, reject) => (fail = reject)));

  const first = requestLocationPermission();
  const second = preparePrinting();
  await new Promise(setImmediate);
  expect(ask).not.toHaveBeenCalled();
  fail(new Error('There is no screen.'));
  await expect(first).rejects.toThrow('There is no screen.');
  expect(await second).toBe(true);
});
