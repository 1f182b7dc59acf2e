import { DevLogger } from '@/core/errors/DevLogger';
import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { showAlert } from '@/sdk/alerts';
import { secureStore } from '@/sdk/secure-store';
import { simpleStore } from '@/sdk/simple-store';
import { updates } from '@/sdk/updates';
import { isKeptList } from './KeptList';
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

  /** An entry that can't be read is deleted. */
  async getItemAsync(key: string): Promise<string | undefined> {
    try {
      return (await secureStore.getItem(getSecureStoreKey(key))) ?? undefined;
    } catch (error) {
      ErrorUtility.captureError(error);
      await SecureStoreService.deleteItemAsync(key);
      return undefined;
    }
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
