import type { ReactElement } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useZudTheme } from '@/core';

type CodeScanDottedOverlayProps = {
  size?: keyof typeof FRAMES;
  /** Stands below the frame. */
  actionButton?: ReactElement;
  testID?: string;
};

/** Shows over a camera's picture where to hold the code. */
export function CodeScanDottedOverlay({ size = 'smallQr', actionButton, testID }: CodeScanDottedOverlayProps) {
  const { colors } = useZudTheme();
  return (
    <View testID={testID} pointerEvents="box-none" style={styles.picture}>
      <View pointerEvents="none" style={{ flex: 1 }} />
      <View
        pointerEvents="none"
        style={[styles.frame, { borderColor: colors.success }, FRAMES[size] ?? FRAMES.smallQr]}
      />
      <View pointerEvents="box-none" style={styles.below}>
        {actionButton}
      </View>
    </View>
  );
}

const FRAMES = {
  smallQr: { width: 150, height: 150 },
  largeQr: { width: '50%', height: '40%', minWidth: 250, minHeight: 250 },
  barcode: { width: '50%', height: '20%', minWidth: 250, minHeight: 100 },
  ocr: { width: '80%', height: '25%', minWidth: 250 },
} satisfies Record<string, ViewStyle>;

const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, alignItems: 'center' },
  frame: { borderWidth: 5, borderStyle: 'dotted', borderRadius: 10 },
  below: { flex: 1, paddingTop: 16 },
});
