import '@test/sandbox';
import * as SecureStore from 'expo-secure-store';
import { ensureDeviceKey } from './deviceKeys';

test('a key that can not be read for a while is not replaced: the account belongs to it', async () => {
  const key = await ensureDeviceKey('ann@dunbrisk.test');
  for (const _ of ['first try', 'second try']) {
    jest.mocked(SecureStore.getItemAsync).mockRejectedValueOnce(new Error('locked'));
  }
  await expect(ensureDeviceKey('ann@dunbrisk.test')).rejects.toThrow('Please restart it');
  expect(await ensureDeviceKey('ann@dunbrisk.test')).toBe(key);
});
