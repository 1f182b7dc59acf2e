import { renderHook } from '@testing-library/react-native';
import { SECURE_STORE_KEYS, SecureStoreService } from '@/core';
import { secureStore } from '@/sdk/secure-store';
import { useUniqueDeviceIdContext } from './UniqueDeviceIdContext';
import { UniqueDeviceIdProvider } from './UniqueDeviceIdProvider';

const KEY = SECURE_STORE_KEYS.UNIQUE_DEVICE_ID;

beforeEach(() => SecureStoreService.deleteItemAsync(KEY));
afterEach(() => jest.restoreAllMocks());

async function start() {
  const { result } = renderHook(useUniqueDeviceIdContext, { wrapper: UniqueDeviceIdProvider });
  return Promise.all([result.current.getUniqueDeviceIdAsync(), result.current.getUniqueDeviceIdAsync()]);
}

test('the device has one id, for all who ask and beyond the end of the app', async () => {
  await SecureStoreService.setItemAsync(KEY, '');
  const [first, second] = await start();
  expect(first).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[\da-f]{4}-[\da-f]{12}$/);
  expect(second).toBe(first);
  expect(await start()).toEqual([first, first]);
});

test('after a failure the next one who asks is served, with the same id', async () => {
  const [known] = await start();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const locked = new Error('The store is locked');
  jest.spyOn(secureStore, 'getItem').mockRejectedValueOnce(locked).mockRejectedValueOnce(locked);
  const { result } = renderHook(useUniqueDeviceIdContext, { wrapper: UniqueDeviceIdProvider });

  await expect(result.current.getUniqueDeviceIdAsync()).rejects.toThrow('The store is locked');
  expect(await result.current.getUniqueDeviceIdAsync()).toBe(known);
});
