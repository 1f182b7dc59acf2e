import { DevLogger } from '@/core/errors/DevLogger';
import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { getReadableMessage } from '@/core/requests/HttpError';
import { OutcomeUnknownError } from '@/core/requests/OutcomeUnknownError';
import { useModal } from './useModal';

/**
 * Gives a handler that reports a failure and shows it, in the given words or else in the error's own, where those are
 * meant for people. Nothing is said to have failed that may have been done.
 */
export function useErrorHandler() {
  const { showError } = useModal();

  return (error: unknown, customMessage?: string) => {
    DevLogger.error(error);
    if (customMessage) DevLogger.error(customMessage);
    ErrorUtility.captureError(error, customMessage ? { extra: { customMessage } } : undefined);
    showError((error instanceof OutcomeUnknownError ? '' : customMessage) || getReadableMessage(error));
  };
}
