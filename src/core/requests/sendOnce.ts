import { ApiUtility } from './ApiUtility';
import { askUntilDone } from './askUntilDone';
import { ConnectionError } from './ConnectionError';
import { OutcomeUnknownError } from './OutcomeUnknownError';

interface Work<Done> {
  send: () => Promise<Done>;
  /** What has come of it, beyond what the person knows already. Nothing while it isn't done. */
  find: () => Promise<Done | false | null | undefined>;
  /** Of what is there only once, such as a membership: how the server refuses another one. */
  refusalOfSecond?: string;
}

/** The end of the latest attempt at each place where something may be done that the person doesn't know of. */
const attempts = new Map<string, Promise<void>>();

/**
 * Has the server do what must not be done twice, one attempt at a time. `place` names what it is, and for whom. Where the
 * answer is lost, the server is asked for some seconds what has come of it, since it may still be at work. Where that stays
 * unknown, an `OutcomeUnknownError` says so, and the next attempt asks before it sends anything.
 */
export function sendOnce<Done>(place: string, work: Work<Done>): Promise<Done> {
  const attempt = run(work, attempts.get(place));
  const end: Promise<void> = attempt
    .then(
      () => !work.refusalOfSecond,
      error => !(error instanceof OutcomeUnknownError),
    )
    .then(isSettled => {
      if (isSettled && attempts.get(place) === end) attempts.delete(place);
    });
  attempts.delete(place);
  attempts.set(place, end);
  // A tablet runs for weeks.
  const [oldest = place] = attempts.keys();
  if (attempts.size > MOST_PLACES) attempts.delete(oldest);
  return attempt;
}

async function run<Done>({ send, find, refusalOfSecond }: Work<Done>, earlier?: Promise<void>): Promise<Done> {
  const look = (tries?: number) =>
    askUntilDone(find, tries).catch(cause => Promise.reject(new OutcomeUnknownError(cause)));

  await earlier;
  const found = earlier && (await look(1));
  if (found) return found;
  return send().catch(async error => {
    const isLost = error instanceof ConnectionError;
    // Phones and browsers repeat a request by themselves when its connection breaks: the first one has done it then.
    const isSecond = ApiUtility.isError(error) && !!error.known && error.known.id === refusalOfSecond;
    if (!isLost && !isSecond && !earlier) throw error;
    const done = await look(isLost ? undefined : 1);
    if (!done) throw isLost ? new OutcomeUnknownError(error) : error;
    return done;
  });
}

const MOST_PLACES = 100;
