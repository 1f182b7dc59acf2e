/** A page has no say in the brightness of its screen. */
export const screenBrightness = {
  get: async () => 1,
  set: async (_brightness: number) => {},
  release: async () => {},
};
