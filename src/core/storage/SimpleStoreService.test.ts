import AsyncStorage from '@react-native-async-storage/async-storage';
import { SimpleStoreService } from './SimpleStoreService';
import { ValidatedCacheService } from './ValidatedCacheService';

beforeEach(async () => {
  await AsyncStorage.clear();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

test.each([false, true])('a record comes back as it was (packed: %s), under a key of the tenant', async compress => {
  await SimpleStoreService.setObjectAsync('page', { sites: [1, 2] }, { compress });
  expect(await AsyncStorage.getAllKeys()).toEqual(['DUNBRISK-page']);
  expect(await SimpleStoreService.getObjectAsync('page')).toEqual({ sites: [1, 2] });
});

test('a broken entry counts as absent, and is removed', async () => {
  await SimpleStoreService.setStringAsync('page', '{"sites":[1,');
  expect(await SimpleStoreService.getObjectAsync('page')).toBeUndefined();
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});

test('a value that cannot be written leaves the old one, and no value removes it', async () => {
  await SimpleStoreService.setObjectAsync('page', { a: 1 });
  await SimpleStoreService.setObjectAsync('page', { a: 1n });
  expect(await SimpleStoreService.getObjectAsync('page')).toEqual({ a: 1 });
  await SimpleStoreService.setObjectAsync('page', undefined);
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});

describe('a copy that the server validates', () => {
  const getValue = jest.fn();
  const load = () => ValidatedCacheService.getOrValidate({ key: 'branding', getValue });

  test('is sent once, and again when its version is another', async () => {
    getValue.mockResolvedValueOnce({ validated: true, versioned: { version: 'a', value: 'blue' } });
    expect(await load()).toBe('blue');
    expect(getValue).toHaveBeenLastCalledWith({ validate: true, version: undefined });

    getValue.mockResolvedValueOnce({ validated: true });
    expect(await load()).toBe('blue');
    expect(getValue).toHaveBeenLastCalledWith({ validate: true, version: 'a' });

    getValue.mockResolvedValueOnce({ validated: true, versioned: { version: 'b', value: 'green' } });
    expect(await load()).toBe('green');
  });

  test.each([
    [{ validated: true }, 'Cache version was validated but value is missing.'],
    [{ versioned: { version: 'a', value: 'blue' } }, 'Cache validated flag is missing or not set to true.'],
    [undefined, 'Cache validated flag is missing or not set to true.'],
  ])('fails when the server answers %j to a first request', async (answer, message) => {
    getValue.mockResolvedValueOnce(answer);
    await expect(load()).rejects.toThrow(message);
  });
});
