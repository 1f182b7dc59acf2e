import { Linking } from 'react-native';
import { tapsBeforeReload } from './tapsBeforeReload';

/**
 * The addresses by which the system calls the app. In a browser that of the page is the only one. On Android
 * `LinkActivity.java` sees to it that each is told once.
 */
export const incomingLinks = {
  /**
   * Begins with the app's code, whatever that can show: a link may come while there is no more than an error, and what was
   * noted before a reload is for this start alone.
   */
  listen() {
    incomingLinks.getWaiting().catch(() => {
      // Whoever follows links asks again.
    });
  },

  /** The latest, unless it was followed already: the one that has started the app, or one that came since. */
  async getWaiting() {
    const first = waiting === undefined ? await askForFirst() : waiting;
    // What arrived meanwhile is newer.
    if (waiting === undefined) waiting = first;
    return waiting;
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
  return kept ? kept.link : Linking.getInitialURL();
}
