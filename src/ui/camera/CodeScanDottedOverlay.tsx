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
    <View testID={testID} style={styles.picture}>
      <View style={styles.above} />
      <View style={[styles.frame, { borderColor: colors.success }, FRAMES[size] ?? FRAMES.smallQr]} />
      <View style={styles.below}>{actionButton}</View>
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
  picture: { ...StyleSheet.absoluteFill, alignItems: 'center', pointerEvents: 'box-none' },
  above: { flex: 1, pointerEvents: 'none' },
  frame: { borderWidth: 5, borderStyle: 'dotted', borderRadius: 10, pointerEvents: 'none' },
  below: { flex: 1, paddingTop: 16, pointerEvents: 'box-none' },
});
