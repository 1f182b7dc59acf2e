import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { PressableButton } from '@/ui/buttons/PressableButton';

type TopBarProps = {
  headerLeft?: () => ReactNode;
  center?: () => ReactNode;
  headerRight?: () => ReactNode;
  /** Makes the whole bar a button. */
  onPress?: () => unknown;
  backgroundColor?: string;
  height?: number;
  testID?: string;
};

export function TopBar({
  headerLeft,
  center,
  headerRight,
  onPress,
  backgroundColor,
  height = 45,
  testID = TEST_IDS.TopBar_Pressable,
}: TopBarProps) {
  const { colors } = useZudTheme();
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
    <PressableButton testID={testID} onPress={onPress} style={bar}>
      {slots}
    </PressableButton>
  ) : (
    <View testID={testID} style={bar}>
      {slots}
    </View>
  );
}
