import { Asset } from 'expo-asset';

/** The size of an image that ships with the build. It is known without loading the image. */
export function getAssetSize(image: number) {
  const { width, height } = Asset.fromModule(image);
  return { width, height };
}
