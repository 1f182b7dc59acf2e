import { Linking } from 'react-native';
import { simpleStore } from '@/sdk/simple-store';

/** The addresses by which the system calls the app. In a browser that of the page is the only one. */
export const incomingLinks = {
  /**
   * The one that has started the app, or has just brought it back, if any. The system names the former for as long as
   * the app runs, also to code that was reloaded. Here it is told once.
   */
  async takeFirst() {
    if (latest) return Date.now() - latest.at < STILL_NEW_MS ? latest.address : null;
    const address = (await takeMark()) ? null : await Linking.getInitialURL();
    latest ??= { address, at: Date.now() };
    return latest.address;
  },

  /** Those that arrive while the app runs. */
  subscribe(listener: (address: string) => void) {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      latest = { address: url, at: Date.now() };
      listener(url);
    });
    return () => subscription.remove();
  },

  /** For the code that takes the place of this one. */
  async markTaken() {
    if (!latest) return;
    await simpleStore.setItem(TAKEN, 'true').catch(() => {
      // The reload matters more.
    });
  },
};

let latest: { address: string | null; at: number } | undefined;

/** After a long time in the background the screens are built anew, right after the link that has ended it. */
const STILL_NEW_MS = 60_000;

const TAKEN = 'first-link-taken';

async function takeMark() {
  const mark = await simpleStore.getItem(TAKEN);
  if (mark) await simpleStore.removeItem(TAKEN);
  return mark;
}
