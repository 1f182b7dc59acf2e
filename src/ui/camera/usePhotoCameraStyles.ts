import type { DimensionValue, ViewStyle } from 'react-native';

export type CameraOrientation = 'landscape' | 'portrait';

/** The frame of a photo camera; the height counts in portrait only. */
export function usePhotoCameraStyles(height: DimensionValue, orientation?: CameraOrientation) {
  const isLandscape = orientation === 'landscape';
  return {
    frame: {
      width: '80%',
      alignSelf: 'center',
      borderRadius: 30,
      overflow: 'hidden',
      ...(isLandscape ? { aspectRatio: 1.91 } : { height, maxWidth: 500 }),
    },
  } satisfies Record<string, ViewStyle>;
}
