import type { ReaderError } from '@/sdk/card-reader';

/** Readers give up where nobody presents a card. Then they read again, for as long as somebody wants it. */
export async function waitForCard<Answer extends { error?: ReaderError }>(
  read: () => Promise<Answer>,
  isCanceled: () => boolean,
): Promise<Answer> {
  const answer = await read();
  return answer.error?.reason === 'no-card' && !isCanceled() ? waitForCard(read, isCanceled) : answer;
}
