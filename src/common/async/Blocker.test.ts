import { Blocker } from './Blocker';

test('a job waits for the one before it, even when that one fails', async () => {
  const events: string[] = [];
  const blocker = new Blocker();

  await new Promise<void>(done => {
    blocker.block(async () => {
      events.push('first starts');
      await new Promise(resolve => setTimeout(resolve, 5));
      events.push('first fails');
      throw new Error('refused');
    });
    blocker.block(async () => {
      events.push('second starts');
      done();
    });
  });

  expect(events).toEqual(['first starts', 'first fails', 'second starts']);
});
