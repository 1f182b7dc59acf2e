import { getMetadata, MAINTENANCE } from '@/core/configuration/getMetadata';
import { wait } from '@/core/errors/wait';
import { inTime } from './inTime';

/**
 * Tells a server in maintenance from an overloaded one, which refuses some requests in the same way. Reloading for that
 * would bring it all the requests of a start, again and again. Asking at each refusal would bring it twice as many, so
 * an answer serves for a while.
 */
export function createMaintenanceCheck() {
  let askedAt = Number.NEGATIVE_INFINITY;
  let answer = Promise.resolve(false);

  return () => {
    if (Date.now() - askedAt > ANSWER_SERVES_MS) {
      askedAt = Date.now();
      answer = isRefusedTwice();
    }
    return answer;
  };
}

const ANSWER_SERVES_MS = 30_000;
const SECOND_LOOK_MS = 2000;

async function isRefusedTwice() {
  if (!(await isRefused())) return false;
  await wait(SECOND_LOOK_MS);
  return isRefused();
}

/** Whoever was refused waits for this, maybe in the middle of a purchase. A server that hangs isn't waited for long. */
const isRefused = async () => (await inTime(getMetadata(), undefined)) === MAINTENANCE;
