import { Image } from 'react-native';
import { stripeM2ReaderImage } from './stripeM2ReaderImage';

export function ReaderPicture({ width, height, testID }: { width: number; height: number; testID?: string }) {
  return (
    <Image
      testID={testID}
      source={{ uri: stripeM2ReaderImage }}
      style={{ width, height }}
      resizeMode="contain"
      aria-hidden
    />
  );
}
