import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useZudTheme } from '@/core';
import type { ZudAction } from '@/ui/buttons/ZudAction';
import { ZudActionButtonList } from '@/ui/buttons/ZudActionButtonList';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { ZudText } from '@/ui/text/ZudText';

type CodeScanShadedOverlayProps = { header?: string; body?: string; actions?: ZudAction[] };

/** Darkens a camera's picture around a window for the code. */
export function CodeScanShadedOverlay({ header, body, actions }: CodeScanShadedOverlayProps) {
  const { colors } = useZudTheme();
  const { width, height } = useGetDeviceType();
  // The shade is one border: four shades side by side would show their seams.
  const shade = Math.max(width, height);

  return (
    <View style={styles.picture}>
      <View style={styles.centered}>
        <View
          style={{
            width: WINDOW + 2 * shade,
            height: WINDOW + 2 * shade,
            flexShrink: 0,
            borderWidth: shade,
            borderColor: 'rgba(0, 0, 0, 0.8)',
          }}
        />
      </View>
      <View style={styles.centered}>
        <View style={{ width: WINDOW + 2 * MARK_OFFSET, height: WINDOW + 2 * MARK_OFFSET }}>
          {CORNERS.map(corner => (
            <View key={Object.keys(corner).join()} style={[styles.mark, { borderColor: colors.white }, corner]} />
          ))}
        </View>
      </View>
      <View style={styles.content}>
        <View style={{ gap: 10 }}>
          {header ? (
            <ZudText.H5 color="white" align="center" accessibilityRole="header" maxFontSizeMultiplier={1.25}>
              {header}
            </ZudText.H5>
          ) : null}
          {body ? (
            <ZudText.BodyMd color="white" align="center" maxFontSizeMultiplier={1.25}>
              {body}
            </ZudText.BodyMd>
          ) : null}
        </View>
        {actions && <ZudActionButtonList actions={actions} />}
      </View>
    </View>
  );
}

const WINDOW = 265;
const MARK_OFFSET = 8;

const STROKE = 8;
const ROUNDING = 26;

const CORNERS: ViewStyle[] = [
  { top: 0, left: 0, borderTopWidth: STROKE, borderLeftWidth: STROKE, borderTopLeftRadius: ROUNDING },
  { top: 0, right: 0, borderTopWidth: STROKE, borderRightWidth: STROKE, borderTopRightRadius: ROUNDING },
  { bottom: 0, left: 0, borderBottomWidth: STROKE, borderLeftWidth: STROKE, borderBottomLeftRadius: ROUNDING },
  { bottom: 0, right: 0, borderBottomWidth: STROKE, borderRightWidth: STROKE, borderBottomRightRadius: ROUNDING },
];

const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  centered: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  mark: { position: 'absolute', width: 70, height: 70 },
  content: { flex: 1, padding: 32, justifyContent: 'space-between', pointerEvents: 'box-none' },
});
