// biome-ignore lint/correctness/useReactNativePlatformComponents: tests are in no bundle
import { PermissionsAndroid, Platform } from 'react-native';
import { preparePrinting } from './preparePrinting.android';

const { ACCESS_FINE_LOCATION, BLUETOOTH_SCAN, BLUETOOTH_CONNECT } = PermissionsAndroid.PERMISSIONS;
const { GRANTED, DENIED } = PermissionsAndroid.RESULTS;

test.each([
  ['9', 28, [], false],
  ['11, where the position is refused', 30, [BLUETOOTH_SCAN, BLUETOOTH_CONNECT], false],
  ['11', 30, [ACCESS_FINE_LOCATION], true],
  ['12, where Bluetooth is refused in part', 31, [BLUETOOTH_CONNECT, ACCESS_FINE_LOCATION], false],
  ['12', 31, [BLUETOOTH_SCAN, BLUETOOTH_CONNECT], true],
])('whether printers may be looked for on Android %s', async (_, version, allowed, canPrint) => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  jest
    .spyOn(PermissionsAndroid, 'requestMultiple')
    .mockImplementation(
      async names => Object.fromEntries(names.map(name => [name, allowed.includes(name) ? GRANTED : DENIED])) as never,
    );
  expect(await preparePrinting()).toBe(canPrint);
});
