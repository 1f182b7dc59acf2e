import type { ReactNode } from 'react';
import { Pressable, View, type ViewStyle } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { useSinglePress } from '@/ui/buttons/useSinglePress';

type TopBarProps = {
  headerLeft?: () => ReactNode;
  center?: () => ReactNode;
  headerRight?: () => ReactNode;
  /** Makes the whole bar a button. */
  onPress?: () => unknown;
  backgroundColor?: string;
  height?: number;
};

export function TopBar({ headerLeft, center, headerRight, onPress, backgroundColor, height = 45 }: TopBarProps) {
  const { colors } = useZudTheme();
  const press = useSinglePress(onPress);
  const bar: ViewStyle = {
    width: '100%',
    // Large text needs more.
    minHeight: height,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: backgroundColor ?? colors.accent,
  };
  // An empty slot keeps the others in their places.
  const slots = (
    <>
      <View testID={TEST_IDS.TopBar_View_AlLeft}>{headerLeft?.()}</View>
      <View testID={TEST_IDS.TopBar_View_AlCenter} style={{ flexShrink: 1 }}>
        {center?.()}
      </View>
      <View testID={TEST_IDS.TopBar_View_AlRight}>{headerRight?.()}</View>
    </>
  );

  return onPress ? (
    <Pressable testID={TEST_IDS.TopBar_Pressable} accessibilityRole="button" onPress={press} style={bar}>
      {slots}
    </Pressable>
  ) : (
    <View testID={TEST_IDS.TopBar_Pressable} style={bar}>
      {slots}
    </View>
  );
}
