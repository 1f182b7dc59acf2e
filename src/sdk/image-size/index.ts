import { Image } from 'react-native';

export interface ImageSize {
  width: number;
  height: number;
}

/** The natural size of the image at an address, or of one that ships with the build. */
export async function getImageSize(image: string | number): Promise<ImageSize> {
  return typeof image === 'string' ? Image.getSize(image) : Image.resolveAssetSource(image);
}
