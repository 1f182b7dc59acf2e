import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { TEST_IDS } from '@/core';
import { useStyleTransition } from './useStyleTransition';

type EkVisibleProps = PropsWithChildren<{ visible: boolean; style?: StyleProp<ViewStyle> }>;

/** Fades its content in and out; the place stays taken. */
export function EkVisible({ visible, style, children }: EkVisibleProps) {
  const fade = useStyleTransition(['opacity'], 80);
  return (
    <Animated.View
      testID={TEST_IDS.Visible_AnimatedView}
      pointerEvents={visible ? 'auto' : 'none'}
      aria-hidden={!visible}
      style={[style, { opacity: visible ? 1 : 0 }, fade]}
    >
      {children}
    </Animated.View>
  );
}
