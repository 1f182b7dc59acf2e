import { getBrightnessAsync, restoreSystemBrightnessAsync, setBrightnessAsync } from 'expo-brightness';

/** How bright the screen is while the app is in front: from 0 to 1. */
export const screenBrightness = {
  get: getBrightnessAsync,
  set: setBrightnessAsync,
  /** Lets the phone choose again. */
  release: restoreSystemBrightnessAsync,
};
