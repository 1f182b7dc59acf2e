/** The browser has no secure store. This serves development and tests only. */
export const secureStore = {
  getItem: async (key: string) => localStorage.getItem(PREFIX + key),
  setItem: async (key: string, value: string) => localStorage.setItem(PREFIX + key, value),
  deleteItem: async (key: string) => localStorage.removeItem(PREFIX + key),
};

const PREFIX = 'secure-store:';
