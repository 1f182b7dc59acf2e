import * as SecureStore from 'expo-secure-store';
import { Alert, type AlertButton } from 'react-native';
import { environment } from '@/core/environment/environment';
import { updates } from '@/sdk/updates';
import { getAllSecureStoreKeyValues, SECURE_STORE_KEYS } from './SECURE_STORE_KEYS';
import { SecureStoreService } from './SecureStoreService';
import { SimpleStoreService } from './SimpleStoreService';

const { INITIAL_PAGE_KEY } = SECURE_STORE_KEYS;
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

test.each([
  ['DUNBRISK', 'INITIAL_PAGE'],
  ['OTHER', 'OTHER-INITIAL_PAGE'],
])('the entries of the tenant %s have their own keys', async (tenant, stored) => {
  environment.tenant.setTenantKeyDangerDoNotCallThisMethod(tenant);
  await SecureStoreService.setItemAsync(INITIAL_PAGE_KEY, 'Home');
  expect(await SecureStore.getItemAsync(stored)).toBe('Home');
  expect(await SecureStoreService.getItemAsync(INITIAL_PAGE_KEY)).toBe('Home');
  environment.tenant.setTenantKeyDangerDoNotCallThisMethod('DUNBRISK');
});

test('keys made of names and e-mail addresses are stored apart', async () => {
  await SecureStoreService.setItemAsync('ann+wash@dunbrisk.testDunbriskDeviceKey', '1');
  await SecureStoreService.setItemAsync('COUPON_USEDSpring & Summer', '2');
  await SecureStoreService.setItemAsync('COUPON_USEDSpring % Summer', '3');
  expect(await SecureStoreService.getItemAsync('ann+wash@dunbrisk.testDunbriskDeviceKey')).toBe('1');
  expect(await SecureStoreService.getItemAsync('COUPON_USEDSpring & Summer')).toBe('2');
});

test.each([
  ['once is read again', 1, 'Home'],
  ['counts as absent for now', 2, undefined],
])('an entry that cannot be read %s, and stays', async (_, failures, text) => {
  await SecureStoreService.setItemAsync(INITIAL_PAGE_KEY, 'Home');
  for (let count = 0; count < failures; count++) {
    jest.mocked(SecureStore.getItemAsync).mockRejectedValueOnce(new Error('locked'));
  }
  expect(await SecureStoreService.getItemAsync(INITIAL_PAGE_KEY)).toBe(text);
  expect(await SecureStore.getItemAsync('INITIAL_PAGE')).toBe('Home');
});

test('a failed write does not stop its caller', async () => {
  jest.mocked(SecureStore.setItemAsync).mockRejectedValueOnce(new Error('full'));
  await expect(SecureStoreService.setItemAsync(INITIAL_PAGE_KEY, 'Home')).resolves.toBeUndefined();
});

describe('the wipe', () => {
  const press = async (label: string) => {
    const buttons = (alert.mock.lastCall?.[2] ?? []) as AlertButton[];
    await buttons.find(({ text }) => text === label)?.onPress?.();
  };

  beforeEach(async () => {
    for (const key of getAllSecureStoreKeyValues()) await SecureStoreService.setItemAsync(key, 'x');
    await SimpleStoreService.setStringAsync('branding', 'x');
    SecureStoreService.wipeAllAppDataWithConfirmation();
  });

  const remaining = async () => {
    const keys = [...getAllSecureStoreKeyValues()];
    const values = await Promise.all(keys.map(SecureStoreService.getItemAsync));
    return [...values, await SimpleStoreService.getStringAsync('branding')].filter(Boolean).length;
  };

  test('leaves everything in place when it is not wanted', async () => {
    await press('Cancel');
    expect(await remaining()).toBe(12);
  });

  test('deletes what it can and starts the app afresh', async () => {
    const reload = jest.spyOn(updates, 'reload');
    jest.mocked(SecureStore.deleteItemAsync).mockRejectedValueOnce(new Error('locked'));
    await press('Wipe & Restart');
    expect(await remaining()).toBe(1);
    expect(reload).toHaveBeenCalledTimes(1);
  });

  test('says so when it failed', async () => {
    jest.spyOn(updates, 'reload').mockRejectedValueOnce(new Error('no update service'));
    await press('Wipe & Restart');
    expect(alert).toHaveBeenLastCalledWith(
      'Error',
      'Failed to wipe app data. Please try again or reinstall the app manually.',
      undefined,
    );
  });
});
