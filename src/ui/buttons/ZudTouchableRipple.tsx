import type { PropsWithChildren } from 'react';
import { transparentize } from '@/common';
import { useZudTheme, type ZudColorKey } from '@/core';
import { useZudContainerStyles, type ZudContainerStyleProps } from '@/ui/layout/useZudContainerStyles';
import type { ButtonProps } from './PressableButton';
import { RippleButton } from './RippleButton';

type ZudTouchableRippleProps = PropsWithChildren<
  ZudContainerStyleProps &
    Omit<ButtonProps, 'loading'> & {
      colorType?: ZudColorKey;
      onLongPress?: () => void;
      borderless?: boolean;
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
  return (
    <RippleButton
      color={transparentize(colors[colorType], 0.1)}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      onPress={onPress}
      onLongPress={onLongPress}
      borderless={borderless}
      disabled={disabled}
      style={useZudContainerStyles(layout).container}
    >
      {children}
    </RippleButton>
  );
}
