import { ApiUtility } from './ApiUtility';
import { askUntilDone } from './askUntilDone';
import { ConnectionError } from './ConnectionError';
import { inTime } from './inTime';
import { OutcomeUnknownError } from './OutcomeUnknownError';

interface Work<Done, Before> {
  /** What is there before anything is sent, where `find` couldn't tell otherwise what is new. Nobody waits long for it. */
  note?: () => Promise<Before>;
  send: () => Promise<Done>;
  /** What has come of it, beyond what the person knows already. Nothing while it isn't done. */
  find: (before: Before | undefined) => Promise<Done | false | null | undefined>;
  /** Of what is there only once, such as a membership: how the server refuses another one. */
  refusalOfSecond?: string;
}

interface Attempt {
  end: Promise<void>;
  /** What was there before the first of them that could tell. */
  before: Promise<unknown>;
}

/** The latest attempt at each place where something may be done that the person doesn't know of. */
const attempts = new Map<string, Attempt>();

/**
 * Has the server do what must not be done twice, one attempt at a time. `place` names what it is, and for whom. Where the
 * answer is lost, the server is asked for some seconds what has come of it, since it may still be at work. Where that stays
 * unknown, an `OutcomeUnknownError` says so, and the next attempt asks before it sends anything.
 */
export function sendOnce<Done, Before = undefined>(place: string, work: Work<Done, Before>): Promise<Done> {
  const earlier = attempts.get(place);
  const before = noteOnce(work, earlier?.before as Promise<Before | undefined> | undefined);
  const attempt = run(work, before, earlier?.end);
  const end: Promise<void> = attempt
    .then(
      () => !work.refusalOfSecond,
      error => !(error instanceof OutcomeUnknownError),
    )
    .then(isSettled => {
      if (isSettled && attempts.get(place)?.end === end) attempts.delete(place);
    });
  attempts.delete(place);
  attempts.set(place, { end, before });
  // A tablet runs for weeks.
  const [oldest = place] = attempts.keys();
  if (attempts.size > MOST_PLACES) attempts.delete(oldest);
  return attempt;
}

async function noteOnce<Before>({ note }: Work<unknown, Before>, noted?: Promise<Before | undefined>) {
  return (await noted) ?? (note && inTime(note(), undefined));
}

async function run<Done, Before>(
  { send, find, refusalOfSecond }: Work<Done, Before>,
  noting: Promise<Before | undefined>,
  earlier?: Promise<void>,
): Promise<Done> {
  const before = await noting;
  const look = (tries?: number) =>
    askUntilDone(() => find(before), tries).catch(cause => Promise.reject(new OutcomeUnknownError(cause)));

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
