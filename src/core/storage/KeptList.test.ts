import '@test/sandbox';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { KeptList } from './KeptList';
import { SecureStoreService } from './SecureStoreService';

/** As the app does when it opens. */
const start = () => new KeptList<{ id: string; cents?: number }>('CAPTURED_PAYMENTS', ({ id }) => id);

test('what was begun outlasts the app until it ends, however long that takes', async () => {
  const payments = start();
  await Promise.all([payments.keep({ id: 'a' }), payments.keep({ id: 'b' }), payments.keep({ id: 'a', cents: 5 })]);
  expect(await start().list()).toMatchObject([{ id: 'b' }, { id: 'a', cents: 5 }]);

  await payments.forget('a');
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 80 * 24 * 60 * 60 * 1000);
  expect(await start().list()).toEqual([{ id: 'b' }]);
  jest.restoreAllMocks();
});

test('a storage that fails for a while loses neither what it holds nor what comes meanwhile', async () => {
  await start().keep({ id: 'a' });
  const payments = start();
  const fail = async () => Promise.reject(new Error('disk I/O error'));
  // Also at the second try.
  jest.mocked(AsyncStorage.getItem).mockImplementationOnce(fail).mockImplementationOnce(fail);
  await payments.keep({ id: 'b' });
  expect(await start().list()).toEqual([{ id: 'a' }]);

  jest.mocked(AsyncStorage.setItem).mockImplementationOnce(fail);
  await payments.keep({ id: 'c' });
  expect(await payments.list()).toEqual([{ id: 'a' }, { id: 'b' }, { id: 'c' }]);
  expect(await start().list()).toHaveLength(3);
});

test('it outlives the wipe of all that the app has stored', async () => {
  await start().keep({ id: 'a' });
  await SecureStoreService.wipeAllAppData();
  expect(await start().list()).toEqual([{ id: 'a' }]);
});
