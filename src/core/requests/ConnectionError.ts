/** A request without an answer, or with half of one: it may have arrived all the same. Its message is for people. */
export class ConnectionError extends Error {
  constructor(cause: unknown) {
    super('We could not reach our server. Please check your connection and try again.', { cause });
  }
}
