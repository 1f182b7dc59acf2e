import { ConnectionError, ErrorUtility, getReadableMessage, LATE_SERVER_MS, useModal, wait } from '@/core';

/** "unknown": the answer was lost, and the cash may have moved all the same. */
export type CashOutcome = 'moved' | 'refused' | 'unknown';

interface CashMovement {
  send: () => Promise<unknown>;
  /** Shown while the server is asked. */
  loadingText?: string;
  /** For refusals that don't say themselves what is wrong. */
  failureText: string;
  /** Stands before either. */
  failureIntro?: string;
  failureHeader?: string;
}

/** Tells the server of moved cash, and staff of a failure. */
export function useMoveCash() {
  const { showLoadingWithText, closeLoading, showError } = useModal();

  return ({ send, loadingText, failureText, failureIntro = '', failureHeader }: CashMovement): Promise<CashOutcome> => {
    if (loadingText) showLoadingWithText(loadingText);
    return ErrorUtility.watchError(send).then(
      () => {
        closeLoading();
        return 'moved';
      },
      async (error: unknown) => {
        const isLost = error instanceof ConnectionError;
        // Sales change the balance too, so only staff can tell. What they look at next has to hold all that was recorded.
        if (isLost) await wait(LATE_SERVER_MS);
        const reason = getReadableMessage(error) ?? failureText;
        showError(isLost ? ANSWER_LOST : `${failureIntro}${reason}`, failureHeader);
        return isLost ? 'unknown' : 'refused';
      },
    );
  };
}

export const ANSWER_LOST =
  'We could not reach our server, which may have recorded this all the same. Please look at the balance before you try again.';
