import { wait } from '@/core/errors/wait';

/**
 * For an answer that was lost: the server may have done its work all the same, or still be at it. Asks until that is done, or
 * the tries are over. Only the last one may fail.
 */
export async function askUntilDone(isDone: () => Promise<boolean>, tries = 5): Promise<boolean> {
  const answer = await isDone().catch(error => (tries > 1 ? false : Promise.reject(error)));
  if (answer || tries <= 1) return answer;
  await wait(PAUSE_MS);
  return askUntilDone(isDone, tries - 1);
}

const PAUSE_MS = 1500;
