import { Linking } from 'react-native';
import { tapsBeforeReload } from './tapsBeforeReload';

/**
 * The addresses by which the system calls the app. In a browser that of the page is the only one. On Android
 * `LinkActivity.java` sees to it that each is told once.
 */
export const incomingLinks = {
  /** The latest, unless it was followed already: the one that has started the app, or one that came since. */
  async getWaiting() {
    start ??= askForFirst();
    await start;
    return waiting ?? null;
  },

  markFollowed() {
    waiting = null;
  },

  /** Those that arrive while the app runs. */
  subscribe(listener: (address: string) => void) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};

let start: Promise<void> | undefined;
/** Nothing until it is known. */
let waiting: string | null | undefined;
const listeners = new Set<(address: string) => void>();

// The screens may be closed while the code goes on, and a link opens them anew.
Linking.addEventListener('url', ({ url }) => {
  waiting = url;
  for (const listener of listeners) listener(url);
});

async function askForFirst() {
  const kept = await tapsBeforeReload.read();
  const first = kept ? kept.link : await Linking.getInitialURL();
  // What arrived meanwhile is newer.
  if (waiting === undefined) waiting = first;
}
