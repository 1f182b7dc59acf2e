import type { ReactElement } from 'react';
import { type DimensionValue, View, type ViewStyle } from 'react-native';
import { ZudScanCameraNavSafe, type ZudScanCameraNavSafeProps } from './ZudScanCameraNavSafe';

type ZudScanCameraWithContainerProps = ZudScanCameraNavSafeProps & {
  /** Stands in the box beside the camera; callers place it over the picture. */
  displayText?: ReactElement;
  /** By default the box fills its place. */
  cameraPreviewHeightOverride?: DimensionValue;
  cameraPreviewWidthOverride?: number;
};

export function ZudScanCameraWithContainer({
  displayText,
  cameraPreviewHeightOverride,
  cameraPreviewWidthOverride,
  ...camera
}: ZudScanCameraWithContainerProps) {
  const styles = useZudScanCameraWithContainerStyles(cameraPreviewHeightOverride, cameraPreviewWidthOverride);
  return (
    <View style={styles.container}>
      {displayText}
      <ZudScanCameraNavSafe {...camera} />
    </View>
  );
}

export function useZudScanCameraWithContainerStyles(height?: DimensionValue, width?: number) {
  return {
    container: {
      width: width ?? '100%',
      height: height ?? '100%',
      alignSelf: 'center',
      justifyContent: 'center',
      borderRadius: height ? 30 : 0,
      overflow: 'hidden',
    },
  } satisfies Record<string, ViewStyle>;
}
