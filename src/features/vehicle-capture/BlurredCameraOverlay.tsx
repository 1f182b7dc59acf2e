import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { TEST_IDS } from '@/core';

/** Dims a camera's picture while it isn't read. The children stand in its middle. */
export function BlurredCameraOverlay({ children }: PropsWithChildren) {
  return (
    <View testID={TEST_IDS.BlurredCameraOverlay_View} style={styles.shade}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  shade: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
    // The light can be turned on beneath it.
    pointerEvents: 'box-none',
  },
});
