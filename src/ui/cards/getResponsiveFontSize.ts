import { Dimensions, PixelRatio } from 'react-native';

/** A size meant for a window 428 points wide, as it looks in the present one. */
export function getResponsiveFontSize(size: number, windowWidth = Dimensions.get('window').width) {
  return PixelRatio.roundToNearestPixel((size * windowWidth) / 428);
}
