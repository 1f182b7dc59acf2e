import { Image } from 'react-native';

export interface ImageSize {
  width: number;
  height: number;
}

/** The natural size of the image at an address. */
export const getImageSize = (address: string): Promise<ImageSize> => Image.getSize(address);
