import type { PropsWithChildren } from 'react';
import { TouchableRipple } from 'react-native-paper';
import { transparentize } from '@/common';
import { useZudTheme, type ZudColorKey } from '@/core';
import { useSinglePress } from '@/ui/buttons/useSinglePress';
import { useZudContainerStyles, type ZudContainerStyleProps } from '@/ui/layout/useZudContainerStyles';
import { ZudFragment } from '@/ui/layout/ZudFragment';

type ZudTouchableRippleProps = PropsWithChildren<
  ZudContainerStyleProps & {
    colorType?: ZudColorKey;
    onPress?: () => unknown;
    onLongPress?: () => void;
    borderless?: boolean;
    disabled?: boolean;
    testID?: string;
    accessibilityLabel?: string;
  }
>;

export function ZudTouchableRipple({
  colorType = 'primary',
  onPress,
  onLongPress,
  borderless = false,
  disabled = false,
  testID,
  accessibilityLabel,
  children,
  ...layout
}: ZudTouchableRippleProps) {
  const { colors } = useZudTheme();
  const rippleColor = transparentize(colors[colorType], 0.1);
  const press = useSinglePress(onPress);

  return (
    <TouchableRipple
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      rippleColor={rippleColor}
      underlayColor={rippleColor}
      onPress={onPress && press}
      onLongPress={onLongPress}
      borderless={borderless}
      disabled={disabled}
      style={useZudContainerStyles(layout).container}
    >
      {/* The ripple takes a single child. */}
      <ZudFragment>{children}</ZudFragment>
    </TouchableRipple>
  );
}
