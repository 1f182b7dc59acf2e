import { wait } from '@/core/errors/wait';

/** A device's storage may be busy, or still locked, for a moment. */
export function readTwice<Value>(read: () => Promise<Value>): Promise<Value> {
  return read().catch(async () => {
    await wait(PAUSE_MS);
    return read();
  });
}

const PAUSE_MS = 100;
