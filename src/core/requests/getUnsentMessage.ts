import { ConnectionError } from './ConnectionError';

/** What people read when a text or an e-mail to somebody was not sent, or when only the answer was lost: nobody can ask later. */
export const getUnsentMessage = (error: unknown, refusal: string) =>
  error instanceof ConnectionError ? MAY_ARRIVE : refusal;

const MAY_ARRIVE =
  'We could not reach our server, which may have sent this all the same. Please see whether it arrives before you try again.';
