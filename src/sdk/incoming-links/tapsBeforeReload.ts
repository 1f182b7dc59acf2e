import { simpleStore } from '@/sdk/simple-store';

/** What the user has tapped outside the app, and nobody has followed yet. */
export interface WaitingTaps {
  link: string | null;
  message: boolean;
}

/** For the code that takes the place of this one: the system tells it other links, and no messages. */
export const tapsBeforeReload = {
  keep: (taps: WaitingTaps) => simpleStore.setItem(KEPT, JSON.stringify(taps)),
  drop: () => simpleStore.removeItem(KEPT),
  /** Nothing unless this code has taken the place of other. Where the storage fails, the next who asks may learn it. */
  read: () => (kept ??= take()),
};

const KEPT = 'taps-before-reload';

let kept: Promise<WaitingTaps | undefined> | undefined;

async function take(): Promise<WaitingTaps | undefined> {
  try {
    const text = await simpleStore.getItem(KEPT);
    if (!text) return undefined;
    await simpleStore.removeItem(KEPT);
    return JSON.parse(text);
  } catch (error) {
    kept = undefined;
    throw error;
  }
}
