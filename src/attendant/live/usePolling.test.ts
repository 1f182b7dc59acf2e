import { act, renderHook } from '@testing-library/react-native';
import { type PollingOptions, usePolling } from './usePolling';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

function poll(options: Partial<PollingOptions<string>>) {
  const fetchValue = jest.fn(options.fetchValue ?? (async () => 'no'));
  const { result } = renderHook(() =>
    usePolling<string>({ interval: 1000, stopCondition: value => value === 'yes', ...options, fetchValue }),
  );
  return { fetchValue, get: () => result.current.slice(0, 2) };
}

test('it asks until an answer is good enough, also after a failure', async () => {
  const answers = [Promise.reject(new Error('offline')), Promise.resolve('no'), Promise.resolve('yes')];
  answers[0]?.catch(() => {});
  const { fetchValue, get } = poll({ fetchValue: () => answers.shift() ?? Promise.resolve('late') });
  expect(fetchValue).not.toHaveBeenCalled();

  await pass(2000);
  expect(get()).toEqual([false, 'no']);
  await pass(5000);
  expect(get()).toEqual([true, 'yes']);
  expect(fetchValue).toHaveBeenCalledTimes(3);
});

test('an answer that was overtaken is not kept', async () => {
  let answerLate = (_: string) => {};
  const late = new Promise<string>(resolve => {
    answerLate = resolve;
  });
  const answers = [late, Promise.resolve('second')];
  const { get } = poll({ fetchValue: () => answers.shift() ?? new Promise(() => {}) });

  await pass(2000);
  await act(async () => answerLate('first'));
  expect(get()).toEqual([false, 'second']);
});

test('it asks at once when told to, and no longer when its time is over', async () => {
  const { fetchValue, get } = poll({ noInitialDelay: true, timeout: 2500 });
  expect(fetchValue).toHaveBeenCalledTimes(1);

  await pass(60_000);
  expect(fetchValue).toHaveBeenCalledTimes(3);
  expect(get()).toEqual([false, 'no']);
});

test('nothing is asked when the first value is good enough', async () => {
  const { fetchValue, get } = poll({ initialValue: 'yes' });
  await pass(5000);
  expect(fetchValue).not.toHaveBeenCalled();
  expect(get()).toEqual([true, 'yes']);
});
