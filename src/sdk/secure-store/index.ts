import * as SecureStore from 'expo-secure-store';

export const secureStore = {
  getItem: (key: string) => SecureStore.getItemAsync(toValidKey(key)),
  setItem: (key: string, value: string) =>
    SecureStore.setItemAsync(toValidKey(key), value, {
      // A notification may start the app on a locked iPhone, where it must still find its sign-in. A backup carries none
      // of it to another one.
      keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
    }),
  deleteItem: (key: string) => SecureStore.deleteItemAsync(toValidKey(key)),
};

/** Phones refuse keys with other characters, as in an e-mail address or the name of a coupon. */
function toValidKey(key: string) {
  return key.replace(/[^\w.-]/g, character => `_${character.charCodeAt(0).toString(16)}_`);
}
