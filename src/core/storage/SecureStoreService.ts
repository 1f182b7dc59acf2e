import { DevLogger } from '@/core/errors/DevLogger';
import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { showAlert } from '@/sdk/alerts';
import { secureStore } from '@/sdk/secure-store';
import { simpleStore } from '@/sdk/simple-store';
import { updates } from '@/sdk/updates';
import { isKeptList } from './KeptList';
import { readTwice } from './readTwice';
import { getAllSecureStoreKeyValues } from './SECURE_STORE_KEYS';
import { getSecureStoreKey } from './tenantKeys';

/** Small texts that must not lie open on the device, and the wipe of all that the app has stored. */
export const SecureStoreService = {
  /** A failure is reported, and the caller goes on. */
  async setItemAsync(key: string, text: string) {
    try {
      await secureStore.setItem(getSecureStoreKey(key), text);
    } catch (error) {
      ErrorUtility.captureError(error);
    }
  },

  /** What can't be read counts as absent, and stays where it is: the device may still be locked. */
  async getItemAsync(key: string): Promise<string | undefined> {
    return SecureStoreService.readItem(key).catch(() => undefined);
  },

  /** For what must not be taken for absent: fails where the store does. */
  async readItem(key: string): Promise<string | undefined> {
    const text = await ErrorUtility.watchError(readTwice(() => secureStore.getItem(getSecureStoreKey(key))));
    return text ?? undefined;
  },

  deleteItemAsync(key: string): Promise<void> {
    return ErrorUtility.watchError(() => secureStore.deleteItem(getSecureStoreKey(key)));
  },

  /** Empties the plain store, of every tenant, but for payments that haven't ended. */
  async clearAsyncStorage() {
    try {
      await simpleStore.clear(isKeptList);
      DevLogger.log('Cleared the plain store');
    } catch (error) {
      ErrorUtility.captureError(error);
      throw new Error('Failed to clear AsyncStorage', { cause: error });
    }
  },

  /** Deletes the named entries of this tenant. One that can't be deleted doesn't keep the others. */
  async clearSecureStore() {
    let notFound = 0;
    for (const key of getAllSecureStoreKeyValues()) {
      await SecureStoreService.deleteItemAsync(key).catch(() => {
        notFound += 1;
      });
    }
    DevLogger.log(`Cleared the secure store, ${notFound} entries not found`);
  },

  wipeAllAppData(): Promise<void> {
    return ErrorUtility.watchError(async () => {
      await SecureStoreService.clearAsyncStorage();
      await SecureStoreService.clearSecureStore();
    });
  },

  /** Asks first, and starts the app afresh afterwards. */
  wipeAllAppDataWithConfirmation() {
    showAlert('Wipe App Data', WIPE_QUESTION, [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Wipe & Restart', style: 'destructive', onPress: wipeAndRestart },
    ]);
  },
};

const WIPE_QUESTION = `This will delete ALL app data including:

• Auth tokens & login session
• Cached user data
• Saved preferences
• Local storage

The app will restart as if it's a fresh install.

Are you sure?`;

async function wipeAndRestart() {
  try {
    await SecureStoreService.wipeAllAppData();
    await ErrorUtility.watchError(updates.reload);
  } catch {
    showAlert('Error', 'Failed to wipe app data. Please try again or reinstall the app manually.');
  }
}
