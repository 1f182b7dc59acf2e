/** The browser serves development and tests: nobody is followed there. */
export const tracking = {
  getPermission: async () => 'denied',
  requestPermission: async () => 'denied',
  allowAdvertising: async (_allowed: boolean) => {},
};
