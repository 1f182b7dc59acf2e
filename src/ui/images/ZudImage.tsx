import { useState } from 'react';
import { type DimensionValue, Image, type ImageResizeMode, StyleSheet, View } from 'react-native';
import { type BorderRadiusName, getBorderRadius } from '@/ui/layout/getBorderRadius';
import { NoImage } from './NoImage';
import { ZudSkeleton } from './ZudSkeleton';

export type ZudImageProps = {
  /** An address on the web or on the device. */
  uri?: string | null;
  /** Shown when there is no image, or when it can't be loaded. */
  noImageIcon?: string;
  onLoad?: () => void;
  onLoadError?: () => void;
  resizeMode?: ImageResizeMode;
  width?: DimensionValue;
  height?: DimensionValue;
  /** Width to height; then no height counts. */
  aspectRatio?: number;
  borderRadius?: BorderRadiusName;
  accessibilityLabel?: string;
  testID?: string;
};

export function ZudImage({
  uri,
  noImageIcon,
  onLoad,
  onLoadError,
  resizeMode,
  width = '100%',
  height = '100%',
  aspectRatio,
  borderRadius = 'md',
  accessibilityLabel,
  testID,
}: ZudImageProps) {
  // Kept with its address: another image starts anew.
  const [settled, setSettled] = useState<{ uri: string; failed: boolean }>();
  const isSettled = settled?.uri === uri;

  return (
    <View
      testID={testID}
      style={[
        { width, borderRadius: getBorderRadius(borderRadius), overflow: 'hidden' },
        aspectRatio ? { aspectRatio } : { height },
      ]}
    >
      {!uri || (isSettled && settled?.failed) ? (
        <NoImage icon={noImageIcon} />
      ) : (
        <>
          <Image
            source={{ uri }}
            resizeMode={resizeMode}
            onLoad={() => {
              setSettled({ uri, failed: false });
              onLoad?.();
            }}
            onError={() => {
              setSettled({ uri, failed: true });
              onLoadError?.();
            }}
            accessible={Boolean(accessibilityLabel)}
            accessibilityLabel={accessibilityLabel}
            style={styles.image}
          />
          {!isSettled && (
            <View style={StyleSheet.absoluteFill}>
              <ZudSkeleton height="100%" />
            </View>
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ image: { width: '100%', height: '100%' } });
