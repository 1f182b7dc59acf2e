import type { PropsWithChildren } from 'react';
import { ScrollView, View } from 'react-native';
import { TEST_IDS } from '@/core';
import { useZudContainerStyles, type ZudContainerStyleProps } from '@/ui/layout/useZudContainerStyles';
import { useScrollAboveKeyboard } from './useScrollAboveKeyboard';

/** Keeps the focused input above the keyboard. Layout properties are for the scrolled content. */
export function ZudKeyboardAwareScrollContainer({
  children,
  accessibilityLabel,
  ...layout
}: PropsWithChildren<ZudContainerStyleProps & { accessibilityLabel?: string }>) {
  const { keyboardOverlap, ...scroll } = useScrollAboveKeyboard({ room: 75 });
  return (
    <ScrollView
      testID={TEST_IDS.ZudKeyboardAwareScrollContainer_KeyboardAwareScrollView}
      accessibilityLabel={accessibilityLabel}
      keyboardShouldPersistTaps="handled"
      {...scroll}
    >
      <View style={useZudContainerStyles(layout).container}>{children}</View>
      <View style={{ height: keyboardOverlap }} />
    </ScrollView>
  );
}
