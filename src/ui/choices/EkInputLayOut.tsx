import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useZudTheme } from '@/core';
import { EkText } from '@/ui/text/EkText';

type EkInputLayOutProps = PropsWithChildren<{
  label?: string;
  /** While there is one, the label stands on the frame; else it stands in it, like a placeholder. */
  value?: unknown;
  isError?: boolean;
  isFocused?: boolean;
  required?: boolean;
  inputHeight?: number;
  inputHeightOffset?: number;
  containerStyle?: StyleProp<ViewStyle>;
  borderStyle?: StyleProp<ViewStyle>;
}>;

/** The older inputs' frame with a floating label. */
export function EkInputLayOut({
  label,
  value,
  isError = false,
  isFocused = false,
  required = false,
  inputHeight = 48,
  inputHeightOffset = -2,
  containerStyle,
  borderStyle,
  children,
}: EkInputLayOutProps) {
  const { colors } = useZudTheme();
  const floats = value !== null && value !== undefined;

  return (
    <View
      style={[
        { flexGrow: 1, height: inputHeight, paddingTop: 8, marginBottom: 8, justifyContent: 'center' },
        containerStyle,
      ]}
    >
      <View
        style={[
          {
            flexGrow: 1,
            justifyContent: 'center',
            borderWidth: 1,
            borderRadius: 2,
            backgroundColor: colors.surface,
          },
          borderStyle,
          { borderColor: isError ? colors.error : isFocused ? colors.primary : 'rgba(0, 0, 0, 0.54)' },
        ]}
      >
        {children}
      </View>
      {label && (
        <View
          style={[
            styles.label,
            floats
              ? { top: inputHeightOffset, left: 9, transform: [{ scale: 0.75 }] }
              : { top: inputHeight / 2 - 10.75 + 4, left: 10, right: 48 },
          ]}
        >
          {/* Hides the border behind a floating label. */}
          <View style={[styles.strip, { top: floats ? '40%' : 0, backgroundColor: colors.surface }]} />
          <EkText.Medium size={16} numberOfLines={1} maxFontSizeMultiplier={1.25} style={{ color: colors.gray }}>
            {required ? `${label}*` : label}
          </EkText.Medium>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { position: 'absolute', paddingHorizontal: 4, transformOrigin: 'left', pointerEvents: 'none' },
  strip: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
