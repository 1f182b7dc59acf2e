/**
 * Ends a call to a server that has gone silent, which phones never do by themselves. A body gets the time on top that a
 * weak network takes to send it: a photo needs it.
 */
export async function callInTime<Answer>(
  call: (signal: AbortSignal) => Promise<Answer>,
  { bodyLength = 0 } = {},
): Promise<Answer> {
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const silence = new Promise<never>((_, fail) => {
    timer = setTimeout(
      () => {
        fail(new SilentConnectionError());
        controller.abort();
      },
      LONGEST_SILENCE_MS + bodyLength / WEAK_NETWORK_BYTES_PER_MS,
    );
  });

  try {
    // The signal alone isn't enough: on phones an answer that breaks off half-way stays pending, aborted or not.
    return await Promise.race([call(controller.signal), silence]);
  } finally {
    clearTimeout(timer);
  }
}

export class SilentConnectionError extends Error {
  constructor() {
    super('The server has not answered in time.');
  }
}

const LONGEST_SILENCE_MS = 60_000;

const WEAK_NETWORK_BYTES_PER_MS = 25;
