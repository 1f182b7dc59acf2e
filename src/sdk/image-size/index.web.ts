import { Image } from 'react-native';

export interface ImageSize {
  width: number;
  height: number;
}

export function getImageSize(address: string): Promise<ImageSize> {
  return new Promise((resolve, reject) => {
    Image.getSize(address, (width, height) => resolve({ width, height }), reject);
  });
}
