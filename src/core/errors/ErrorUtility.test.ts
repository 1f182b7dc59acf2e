import { errorReports } from '@/sdk/error-reports';
import { ErrorUtility } from './ErrorUtility';
import { EOperationId, EOperationType } from './operations';
import { wait } from './wait';

const capture = jest.mocked(errorReports.capture);

beforeEach(() => {
  capture.mockClear();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

afterEach(() => jest.useRealTimers());

test('an error that travels through several watched steps is reported once, with what the first one knew', async () => {
  const error = new Error('lost');
  const innermost = () => ErrorUtility.throwError(error, { optionsForSentry: { extra: { url: '/a' } } });

  const work = ErrorUtility.watchError(() => ErrorUtility.watchError(() => ErrorUtility.watchError(innermost)));

  await expect(work).rejects.toBe(error);
  expect(capture.mock.calls).toEqual([[expect.objectContaining({ error, extra: { url: '/a' } })]]);
  expect(console.error).toHaveBeenCalledTimes(1);
});

test('the same error is reported again when it comes back later', async () => {
  const error = new Error('again');
  ErrorUtility.captureError(error);
  ErrorUtility.captureError(error);
  expect(capture).toHaveBeenCalledTimes(1);

  await wait(1);
  ErrorUtility.captureError(error);
  expect(capture).toHaveBeenCalledTimes(2);
});

test('what is raised is always an error with a message', () => {
  expect(() => ErrorUtility.throwError('no wash')).toThrow(new Error('no wash'));
  expect(() => ErrorUtility.throwError(null)).toThrow(new Error('Unknown error has occurred.'));
});

test('an expected failure is raised without a report', () => {
  expect(() => ErrorUtility.throwError('declined', { logToSentry: false })).toThrow('declined');
  expect(capture).not.toHaveBeenCalled();
});

test('secrets reach neither the service nor the console', () => {
  ErrorUtility.captureError(
    { raw: '{"pin":"4711"}' },
    {
      fingerprint: ['/find-by-phone-number/5550102345/4711'],
      extra: { request: { pin: '4711' } },
      tags: { a: 'pin=4711' },
    },
  );
  expect(capture).toHaveBeenCalledTimes(1);
  expect(JSON.stringify([capture.mock.calls, jest.mocked(console.error).mock.calls])).not.toContain('4711');
});

test.each([
  ['nine seconds', 9_000, 0],
  ['eleven seconds', 11_000, 1],
])('work of %s that asks to be timed', async (_, duration, reports) => {
  jest.useFakeTimers();
  const work = ErrorUtility.watchError(async () => wait(duration).then(() => 'done'), {
    disableLongRunningPromiseTracking: false,
    operation: { type: EOperationType.Custom, id: EOperationId.MaintenanceModeReloadApp },
  });
  await jest.advanceTimersByTimeAsync(12_000);

  await expect(work).resolves.toBe('done');
  expect(capture).toHaveBeenCalledTimes(reports);
  if (reports) {
    expect(capture).toHaveBeenCalledWith({
      error: new Error('Long running (over 10 seconds) promise detected.'),
      fingerprint: ['LONG_RUNNING_PROMISE', 'over 10 seconds', 'CUSTOM', 'MAINTENANCE_MODE_RELOAD_APP'],
      tags: { longRunningPromise: 'CUSTOM::MAINTENANCE_MODE_RELOAD_APP' },
    });
  }
});

test('work is timed only when that is asked for', async () => {
  jest.useFakeTimers();
  const work = ErrorUtility.watchError(wait(20_000));
  await jest.advanceTimersByTimeAsync(20_000);
  await work;
  expect(capture).not.toHaveBeenCalled();
});
