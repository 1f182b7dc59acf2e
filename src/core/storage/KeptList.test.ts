import '@test/sandbox';
import { KeptList } from './KeptList';

test('what was begun outlasts the app until it ends, however long that takes', async () => {
  const start = () => new KeptList<{ id: string; cents?: number }>('PAYMENTS', ({ id }) => id);
  const payments = start();
  await Promise.all([payments.keep({ id: 'a' }), payments.keep({ id: 'b' }), payments.keep({ id: 'a', cents: 5 })]);
  expect(await start().list()).toMatchObject([{ id: 'b' }, { id: 'a', cents: 5 }]);

  await payments.forget('a');
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 80 * 24 * 60 * 60 * 1000);
  expect(await start().list()).toEqual([{ id: 'b' }]);
  jest.restoreAllMocks();
});
