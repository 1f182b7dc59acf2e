/** The server has refused a request. What it says is for reports: it names the address. */
export class HttpError extends Error {
  constructor(address: string, status: number) {
    super(`URL (${address}) response (${status}) indicated failure.`);
  }
}

/** What a failure says to people, if it does. */
export function getReadableMessage(error: unknown) {
  return error instanceof Error && !(error instanceof HttpError) ? error.message : undefined;
}
