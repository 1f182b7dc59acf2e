import { SecureStoreService } from '@/core/storage/SecureStoreService';

/** Which account each user selected last on this device. */
export function useAccountIdStore() {
  return ACCOUNT_ID_STORE;
}

export const ACCOUNT_ID_STORE = {
  get: (userKey: string) => SecureStoreService.getItemAsync(keyOf(userKey)),
  set: (accountId: string, userKey: string) => {
    SecureStoreService.setItemAsync(keyOf(userKey), accountId);
  },
  deleteItem: (userKey: string) => SecureStoreService.deleteItemAsync(keyOf(userKey)),
};

function keyOf(userKey: string) {
  return `${userKey}-zud-last-selected-account`;
}
