import { Image } from 'react-native';

export const ImageUtility = {
  /** Puts the images into the device's cache, all at once. Fails when one of them can't be had. */
  async prefetchImages(urls: string[]): Promise<void> {
    const distinct = new Set(urls.filter(Boolean));
    await Promise.all(Array.from(distinct, url => Image.prefetch(url)));
  },
};
