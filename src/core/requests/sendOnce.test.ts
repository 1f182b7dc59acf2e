import { ConnectionError } from './ConnectionError';
import { sendOnce } from './sendOnce';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

let timesDone = 0;
const work = () => {
  timesDone += 1;
};
const loseAnswer = () => Promise.reject(new ConnectionError('It broke.'));
const workIn = (seconds: number) => () => {
  setTimeout(work, seconds * 1000);
  return loseAnswer();
};

/** What the server does with each request. */
const answer = async () => work();
const refuse = () => Promise.reject(new Error('Refused'));
const refuseHavingWorked = () => {
  work();
  return refuse();
};

test.each<[string, (() => Promise<unknown>)[], string[], number]>([
  ['what is answered is done, and can be done again', [answer, answer], ['done', 'done'], 2],
  ['a refusal is raised as it is', [refuse, answer], ['Refused', 'done'], 1],
  ['a lost answer is found', [workIn(0)], ['done'], 1],
  ['a server that is still at work is waited for', [workIn(4)], ['done'], 1],
  ['what never arrived can be sent again', [loseAnswer, answer], ['OutcomeUnknownError', 'done'], 1],
  ['what is done later is found at the next attempt', [workIn(9), answer], ['OutcomeUnknownError', 'done'], 1],
  [
    'a refusal after that may mean that it is done',
    [loseAnswer, refuseHavingWorked],
    ['OutcomeUnknownError', 'done'],
    1,
  ],
])('%s', async (place, requests, outcomes, times) => {
  timesDone = 0;
  const seen: string[] = [];
  for (const send of requests) {
    const known = seen.filter(outcome => outcome === 'done').length;
    const attempt = sendOnce(place, { send, find: async () => timesDone > known });
    const outcome = attempt.then(
      () => 'done',
      error => (error instanceof ConnectionError ? error.constructor.name : error.message),
    );
    await jest.advanceTimersByTimeAsync(10_000);
    seen.push(await outcome);
  }
  expect([seen, timesDone]).toEqual([outcomes, times]);
});

test('what was there before the first attempt is told from what has come since, also at the next', async () => {
  const washes = ['old'];
  const note = async () => [...washes];
  const find = async (before: string[] = []) => washes.find(wash => !before.includes(wash));
  const attempt = sendOnce('wallet', { note, send: loseAnswer, find }).catch(() => 'unknown');
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await attempt).toBe('unknown');
  washes.push('late');
  expect(await sendOnce('wallet', { note, send: async () => 'another', find })).toBe('late');
  await jest.advanceTimersByTimeAsync(0);
  expect(await sendOnce('wallet', { note, send: async () => 'another', find })).toBe('another');
});

test.each([
  ['is refused', () => Promise.reject(new Error('Refused'))],
  ['comes late', () => new Promise<never>(() => {})],
])('what was there before holds nothing up where it %s, and is noted at the next attempt', async (_, noteFirst) => {
  const note = jest.fn(async () => 'noted').mockImplementationOnce(noteFirst);
  const find = jest.fn(async () => false as const);
  const send = jest.fn(async () => 'sent').mockImplementationOnce(loseAnswer);
  const attempt = sendOnce('wallet', { note, send, find }).catch(() => 'unknown');
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await attempt).toBe('unknown');
  expect(await sendOnce('wallet', { note, send, find })).toBe('sent');
  expect(find).toHaveBeenLastCalledWith('noted');
});

test('whoever comes while an attempt is on its way waits for it, and does nothing again', async () => {
  const send = jest.fn(async () => 'sent');
  const find = async () => send.mock.calls.length > 0 && 'found';
  const attempts = [sendOnce('twice', { send, find }), sendOnce('twice', { send, find })];
  expect(await Promise.all(attempts)).toEqual(['sent', 'found']);
  expect(send).toHaveBeenCalledTimes(1);
});
