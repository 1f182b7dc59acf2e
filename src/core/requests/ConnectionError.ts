/**
 * A request without an answer of the server, or with half of one: it may have done its work all the same. Its message is
 * for people.
 */
export class ConnectionError extends Error {
  constructor(cause: unknown) {
    super('We could not reach our server. Please check your connection and try again.', { cause });
  }
}
