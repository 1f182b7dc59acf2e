import { isRecord, parseJson } from '@/common';
import { ErrorUtility } from '@/core/errors/ErrorUtility';
import type { HandleRequestError } from './HttpUtility';

/** Lets a refused request fail with the server's own words, which screens show. `key` groups the reports. */
export function createDynamicErrorHandler(
  key: string,
  getExtra?: (status: number, response: string) => Record<string, unknown>,
): HandleRequestError {
  return (status, response, raise) => {
    const parsedMessage = getMessage(response);
    if (!parsedMessage) return raise();

    return ErrorUtility.throwError(parsedMessage, {
      optionsForSentry: {
        fingerprint: [key, String(status)],
        extra: { status, response, parsedMessage, ...getExtra?.(status, response) },
      },
    });
  };
}

function getMessage(response: string): string | undefined {
  const answer = parseJson(response);
  if (!isRecord(answer)) return undefined;
  const message = (isRecord(answer.error) && answer.error.message) || answer.message;
  return typeof message === 'string' ? message : undefined;
}
