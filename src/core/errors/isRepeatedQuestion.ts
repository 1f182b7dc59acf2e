/**
 * Whether the same question has failed in the same way within an hour. A board asks its server every three seconds: while
 * that is gone, its reports would use up what the service takes, and push those of lost orders off the device.
 */
export function isRepeatedQuestion(error: unknown, { url, request, body }: Record<string, unknown> = {}) {
  if (typeof url !== 'string' || !QUESTION.test(url)) return false;

  for (const [question, time] of reportedAt) if (Date.now() - time >= PAUSE_MS) reportedAt.delete(question);
  const question = JSON.stringify([error instanceof Error && error.message, url, request ?? body]);
  if (reportedAt.has(question)) return true;
  reportedAt.set(question, Date.now());
  return false;
}

/** What only asks, by the platform's names for it. Two orders may look the same, and each that is lost counts. */
const QUESTION = /\/(get|negotiate|dynamic\/query)\b/;

const PAUSE_MS = 60 * 60_000;

const reportedAt = new Map<string, number>();
