import { askUntilDone } from './askUntilDone';
import { ConnectionError } from './ConnectionError';
import { OutcomeUnknownError } from './OutcomeUnknownError';

/** For what the server does once, however often it is asked for: an answer that was lost, or is late, comes with the next one. */
export async function askAgainIfLost<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const [outcome] = await Promise.allSettled([ask()]);
  if (outcome.status === 'fulfilled') return outcome.value;
  if (!(outcome.reason instanceof ConnectionError)) throw outcome.reason;

  // An empty answer is one, too.
  const { answer } = await askUntilDone(async () => ({ answer: await ask() })).catch(cause =>
    Promise.reject(cause instanceof ConnectionError ? new OutcomeUnknownError(cause) : cause),
  );
  return answer;
}
