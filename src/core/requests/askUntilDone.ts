import { wait } from '@/core/errors/wait';

/**
 * For an answer that was lost: the server may have done its work all the same, or still be at it. Asks until there is an answer
 * that isn't empty, or the tries are over. Only the last one may fail.
 */
export async function askUntilDone<Answer>(
  ask: () => Promise<Answer>,
  tries = LATE_SERVER_MS / PAUSE_MS + 1,
): Promise<Answer> {
  const [outcome] = await Promise.allSettled([ask()]);
  const isDone = outcome.status === 'fulfilled' && outcome.value;
  if (!isDone && tries > 1) {
    await wait(PAUSE_MS);
    return askUntilDone(ask, tries - 1);
  }
  if (outcome.status === 'rejected') throw outcome.reason;
  return outcome.value;
}

/** How long a server may still be at work when a gateway has given up on it. */
export const LATE_SERVER_MS = 6000;
const PAUSE_MS = 1500;
