import { Image } from 'react-native';

/** Where an image lies that ships with the build, for what takes an address alone. */
export const getAssetAddress = (image: number) => Image.resolveAssetSource(image).uri;
