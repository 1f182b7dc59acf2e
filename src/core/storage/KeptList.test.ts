import '@test/sandbox';
import { KeptList } from './KeptList';

test('what was begun outlasts the app, until it ends or a week is over', async () => {
  const start = () => new KeptList<{ id: string; cents?: number }>('PAYMENTS', ({ id }) => id);
  const payments = start();
  await Promise.all([payments.keep({ id: 'a' }), payments.keep({ id: 'b' }), payments.keep({ id: 'a', cents: 5 })]);
  expect(await start().list()).toMatchObject([{ id: 'b' }, { id: 'a', cents: 5 }]);

  await payments.forget('a');
  expect(await payments.list()).toMatchObject([{ id: 'b' }]);
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 8 * 24 * 60 * 60 * 1000);
  expect(await payments.list()).toEqual([]);
  jest.restoreAllMocks();
});
