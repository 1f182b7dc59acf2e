import { Asset } from 'expo-asset';
import { Image } from 'react-native';

export interface ImageSize {
  width: number;
  height: number;
}

export function getImageSize(image: string | number): Promise<ImageSize> {
  const address = typeof image === 'string' ? image : Asset.fromModule(image).uri;
  return new Promise((resolve, reject) => {
    Image.getSize(address, (width, height) => resolve({ width, height }), reject);
  });
}
