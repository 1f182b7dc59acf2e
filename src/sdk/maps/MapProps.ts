import type { PropsWithChildren, Ref } from 'react';
import type { ImageURISource } from 'react-native';

/** In degrees. */
export type MapPoint = { latitude: number; longitude: number };

/** The visible area: its centre, its height and its width. */
export type MapRegion = MapPoint & { latitudeDelta: number; longitudeDelta: number };

export type MapHandle = {
  /** The duration is in milliseconds. */
  moveTo: (region: MapRegion, duration: number) => void;
};

export type MapViewProps = PropsWithChildren<{
  ref?: Ref<MapHandle>;
  initialRegion: MapRegion;
  /** Told after each move, whoever made it. */
  onRegionChangeComplete: (region: MapRegion) => void;
  /** Phones know and follow the user's position themselves. The browser's stand-in draws this one. */
  userPosition?: MapPoint;
  height: number;
  accessibilityLabel: string;
  testID?: string;
}>;

export type MapMarkerProps = {
  position: MapPoint;
  title: string;
  description: string;
  image: ImageURISource;
  /** Width and height of the image. */
  size: number;
  /** How far the image's centre stands above the position. */
  lift: number;
  /** Shows the title from the start, and not only after a press. */
  showsTitle?: boolean;
  onPress?: () => void;
  testID?: string;
  imageTestID?: string;
};
