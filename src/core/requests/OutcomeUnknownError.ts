import { ConnectionError } from './ConnectionError';

/** Nobody could tell whether the server has done its work. The next attempt looks before it does it again. */
export class OutcomeUnknownError extends ConnectionError {
  override message =
    'We could not reach our server. Please check your connection and try again. Nothing will be done twice.';
}
