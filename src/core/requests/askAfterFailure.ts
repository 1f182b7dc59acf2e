import { askUntilDone } from './askUntilDone';
import { ConnectionError } from './ConnectionError';

/**
 * After a failed request: asks whether the server has done its work all the same. Where only the answer was lost it may still
 * be at it, and is asked for some seconds.
 */
export const askAfterFailure = <Answer>(failure: unknown, ask: () => Promise<Answer>) =>
  askUntilDone(ask, failure instanceof ConnectionError ? undefined : 1);
