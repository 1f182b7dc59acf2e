import { environment } from '@/core/environment/environment';
import { errorReports } from '@/sdk/error-reports';
import { isRepeatedQuestion } from './isRepeatedQuestion';
import { maskSecrets, maskText } from './maskSecrets';
import { EOperationType, type Operation } from './operations';
import { wait } from './wait';

export type ReportOptions = {
  /** Groups the reports of one cause. */
  fingerprint?: string[];
  extra?: Record<string, unknown>;
  tags?: Record<string, string>;
};

export type ThrowOptions = {
  /** Off for a failure that is expected and handled further up. */
  logToSentry?: boolean;
  optionsForSentry?: ReportOptions;
};

export type WatchOptions = {
  /** Only an explicit `false` reports work that is still pending after ten seconds. */
  disableLongRunningPromiseTracking?: boolean;
  operation?: Operation;
  error?: ThrowOptions;
};

type ErrorUtility = {
  /** Reports a failure of the work, unless that was done further down, and raises it again. */
  watchError<T>(work: (() => T | PromiseLike<T>) | PromiseLike<T>, options?: WatchOptions): Promise<T>;
  throwError(error?: unknown, options?: ThrowOptions): never;
  captureError(error: unknown, options?: ReportOptions): void;
};

export const ErrorUtility: ErrorUtility = {
  async watchError(work, { disableLongRunningPromiseTracking, operation, error: throwOptions } = {}) {
    let pending = true;
    if (disableLongRunningPromiseTracking === false) reportIfLongRunning(() => pending, operation);
    try {
      return await (typeof work === 'function' ? work() : work);
    } catch (error) {
      return ErrorUtility.throwError(error, throwOptions);
    } finally {
      pending = false;
    }
  },

  throwError(error, { logToSentry = true, optionsForSentry } = {}) {
    const normalized = normalize(error);
    if (logToSentry) report(normalized, optionsForSentry);
    throw normalized;
  },

  captureError(error, options) {
    report(normalize(error), options);
  },
};

/**
 * Errors reported in this turn of the event loop. An error that travels up through several watched steps does so
 * before any timer runs, and is thus reported by the first of them alone.
 */
const recent = new Set<unknown>();

function report(error: unknown, { fingerprint = [], extra, tags }: ReportOptions = {}) {
  if (recent.has(error)) return;
  recent.add(error);
  setTimeout(() => recent.delete(error), 0);

  const masked = {
    // Errors keep their stack. Anything else that was thrown may be a whole answer of the server.
    error: error instanceof Error ? error : maskSecrets(error),
    fingerprint: fingerprint.map(maskText),
    extra: extra && mapValues(extra, maskSecrets),
    tags: tags && mapValues(tags, maskText),
  };
  if (masked.fingerprint.length) console.error(masked.fingerprint, masked.error);
  else console.error(masked.error);
  if (environment.production && !isRepeatedQuestion(error, extra)) errorReports.capture(masked);
}

function normalize(error: unknown) {
  if (typeof error === 'string') return new Error(error);
  return error ?? new Error('Unknown error has occurred.');
}

const LONG_RUNNING_MS = 10_000;

async function reportIfLongRunning(isPending: () => boolean, operation: Operation = { type: EOperationType.Unknown }) {
  await wait(LONG_RUNNING_MS);
  if (!isPending()) return;

  const duration = `over ${LONG_RUNNING_MS / 1000} seconds`;
  const names = nameOperation(operation);
  ErrorUtility.captureError(new Error(`Long running (${duration}) promise detected.`), {
    fingerprint: ['LONG_RUNNING_PROMISE', duration, ...names],
    tags: { longRunningPromise: names.join('::') },
  });
}

function nameOperation(operation: Operation): string[] {
  switch (operation.type) {
    case EOperationType.Unknown:
      return [operation.type];
    case EOperationType.Custom:
      return [operation.type, operation.id];
    case EOperationType.Http:
      return [operation.type, operation.method, operation.url];
  }
}

function mapValues<From, To>(record: Record<string, From>, map: (value: From) => To): Record<string, To> {
  return Object.fromEntries(Object.entries(record).map(([name, value]) => [name, map(value)]));
}
