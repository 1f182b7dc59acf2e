import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { transparentize } from '@/common';
import { useZudTheme, type ZudColorKey } from '@/core';
import { useSinglePress } from '@/ui/buttons/useSinglePress';
import { getBorderRadius } from '@/ui/layout/getBorderRadius';
import { getTransparency, type Transparency } from '@/ui/layout/getTransparency';
import { useStyleTransition } from '@/ui/layout/useStyleTransition';
import { useZudContainerStyles, type ZudContainerStyleProps } from '@/ui/layout/useZudContainerStyles';

type ZudTouchableOverlayProps = PropsWithChildren<
  ZudContainerStyleProps & {
    /** While a promise that it returns is pending, further presses are refused. */
    onPress?: () => unknown;
    disabled?: boolean;
    /** Colour and opacity of what covers the content during a press. */
    colorType?: ZudColorKey;
    transparency?: Transparency;
    /** For content that stands for a choice. */
    selected?: boolean;
    accessibilityLabel?: string;
    testID?: string;
  }
>;

export function ZudTouchableOverlay({
  children,
  onPress,
  disabled = false,
  colorType = 'primary',
  transparency = 'medium',
  selected,
  accessibilityLabel,
  testID,
  ...layout
}: ZudTouchableOverlayProps) {
  const { container } = useZudContainerStyles(layout);
  const press = useSinglePress(onPress);

  return (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ selected }}
      aria-pressed={selected}
      disabled={disabled}
      onPress={press}
      style={[container, { overflow: 'hidden' }]}
    >
      {({ pressed }) => (
        <>
          {children}
          <Cover isShown={pressed} color={colorType} transparency={transparency} borderRadius={layout.borderRadius} />
        </>
      )}
    </Pressable>
  );
}

type CoverProps = Pick<ZudContainerStyleProps, 'borderRadius'> & {
  isShown: boolean;
  color: ZudColorKey;
  transparency: Transparency;
};

/** Appears at once and fades away. */
function Cover({ isShown, color, transparency, borderRadius }: CoverProps) {
  const { colors } = useZudTheme();
  const fade = useStyleTransition(['opacity'], isShown ? 0 : 300);
  return (
    <Animated.View
      style={[
        StyleSheet.absoluteFill,
        {
          pointerEvents: 'none',
          borderRadius: getBorderRadius(borderRadius),
          backgroundColor: transparentize(colors[color], getTransparency(transparency)),
          opacity: isShown ? 0.5 : 0,
        },
        fade,
      ]}
    />
  );
}
