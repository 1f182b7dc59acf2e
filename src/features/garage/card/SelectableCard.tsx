import type { PropsWithChildren } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { toRgba, transparentize } from '@/common';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkTouchablePrimary, type EkTouchableProps } from '@/ui';
import { useAnimation } from './useAnimation';

export type TouchableProps = Omit<EkTouchableProps, 'children' | 'style'>;

type SelectableCardProps = PropsWithChildren<{
  isSelected: boolean;
  /** Without them the card can't be pressed. */
  touchableProps?: TouchableProps;
  style?: StyleProp<ViewStyle>;
}>;

/** A card in a list, on a background that fades in when the card becomes the selected one. */
export function SelectableCard({ isSelected, touchableProps, style, children }: SelectableCardProps) {
  const { colors } = useZudTheme();
  const background = useAnimation(isSelected, {
    from: { backgroundColor: toRgba(transparentize(colors.offWhite, 0)) },
    to: { backgroundColor: toRgba(colors.offWhite) },
    duration: 200,
  });

  return (
    <Animated.View testID={TEST_IDS.VehicleDetails_AnimatedView} style={background}>
      {touchableProps ? (
        <EkTouchablePrimary
          borderless
          accessibilityState={{ selected: isSelected }}
          aria-pressed={isSelected}
          {...touchableProps}
          style={[style, { borderBottomWidth: 1, borderBottomColor: colors.grayLight }]}
        >
          {children}
        </EkTouchablePrimary>
      ) : (
        children
      )}
    </Animated.View>
  );
}

/** Whether there is anything to do with touches. */
export const isTouchable = (props: TouchableProps) => Object.values(props).some(Boolean);
