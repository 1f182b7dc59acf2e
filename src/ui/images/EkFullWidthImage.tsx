import { Image } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { useGetImageHeight } from './useGetImageHeight';

/** An image as wide as its place, in its own proportions. Until they are known a spinner stands there. */
export function EkFullWidthImage({ uri }: { uri?: string | null }) {
  const heightToWidth = useGetImageHeight(uri, 1);

  return uri && heightToWidth ? (
    <Image source={{ uri }} resizeMode="contain" style={{ width: '100%', aspectRatio: 1 / heightToWidth }} />
  ) : (
    <ActivityIndicator accessibilityLabel="Loading" style={{ width: '100%', height: 50 }} />
  );
}
