import { type PropsWithChildren, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { transparentize } from '@/common';
import { useZudTheme, type ZudColorKey } from '@/core';
import { getBorderRadius } from '@/ui/layout/getBorderRadius';
import { getTransparency, type Transparency } from '@/ui/layout/getTransparency';
import { useStyleTransition } from '@/ui/layout/useStyleTransition';
import { useZudContainerStyles, type ZudContainerStyleProps } from '@/ui/layout/useZudContainerStyles';
import { type ButtonProps, PressableButton } from './PressableButton';

type ZudTouchableOverlayProps = PropsWithChildren<
  ZudContainerStyleProps &
    Omit<ButtonProps, 'loading'> & {
      /** Colour and opacity of what covers the content during a press. */
      colorType?: ZudColorKey;
      transparency?: Transparency;
      /** For content that stands for a choice. */
      selected?: boolean;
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

  return (
    <PressableButton
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      selected={selected}
      disabled={disabled}
      onPress={onPress}
      style={[container, { overflow: 'hidden' }]}
    >
      {({ pressed }) => (
        <>
          {children}
          <Cover isShown={pressed} color={colorType} transparency={transparency} borderRadius={layout.borderRadius} />
        </>
      )}
    </PressableButton>
  );
}

type CoverProps = Pick<ZudContainerStyleProps, 'borderRadius'> & {
  isShown: boolean;
  color: ZudColorKey;
  transparency: Transparency;
};

/** Appears at once and fades away. Most are never pressed, and then there is none. */
function Cover({ isShown, ...look }: CoverProps) {
  const [wasShown, setWasShown] = useState(isShown);
  if (isShown && !wasShown) setWasShown(true);
  return wasShown && <FadingCover isShown={isShown} {...look} />;
}

function FadingCover({ isShown, color, transparency, borderRadius }: CoverProps) {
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
