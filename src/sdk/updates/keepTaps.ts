import { incomingLinks } from '@/sdk/incoming-links';
import { tapsBeforeReload } from '@/sdk/incoming-links/tapsBeforeReload';
import { notifications } from '@/sdk/notifications';

/** Starts the app's code anew. The link or message by which the user has come is followed by the new code. */
export async function keepTaps(reload: () => Promise<void>) {
  try {
    const [link, message] = await Promise.all([incomingLinks.getWaiting(), notifications.isTapWaiting()]);
    await tapsBeforeReload.keep({ link, message });
  } catch {
    // The reload matters more.
  }
  try {
    await reload();
  } catch (error) {
    // This code goes on, and still knows of them.
    await tapsBeforeReload.drop();
    throw error;
  }
}
