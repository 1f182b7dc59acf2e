import AsyncStorage from '@react-native-async-storage/async-storage';

export const simpleStore = {
  getItem: (key: string) => AsyncStorage.getItem(key),
  setItem: (key: string, value: string) => AsyncStorage.setItem(key, value),
  removeItem: (key: string) => AsyncStorage.removeItem(key),
  /** In the browser this clears the stand-in of the secure store as well. */
  async clear(isKept: (key: string) => boolean) {
    const keys = await AsyncStorage.getAllKeys();
    await AsyncStorage.multiRemove(keys.filter(key => !isKept(key)));
  },
};
