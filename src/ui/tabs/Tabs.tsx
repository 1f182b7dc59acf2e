import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Surface } from 'react-native-paper';
import { getReadableTextColor } from '@/common';
import { TEST_IDS, useZudTheme, type ZudColorKey } from '@/core';
import { cloneTabs } from './cloneTabs';
import type { TabProps } from './Tab';
import { TabIndicator } from './TabIndicator';

export type TabsProps<Value> = {
  value: Value;
  /** "primary" or "accent"; others only inverse. */
  color?: ZudColorKey;
  /** White on the colour, instead of the colour on white. */
  inverse?: boolean;
  /** Of the line under the selected tab. */
  selectedColor?: string;
  style?: StyleProp<ViewStyle>;
  /** `Tab`s. */
  children: ReactNode;
  onChange?: (value: Value) => void;
  testID?: string;
};

export function Tabs<Value>({
  value: selectedValue,
  color = 'primary',
  inverse = false,
  selectedColor,
  style,
  children,
  onChange,
  testID = TEST_IDS.Tabs_Surface,
}: TabsProps<Value>) {
  const { colors } = useZudTheme();
  const { tabs, values } = cloneTabs<TabProps<Value>>(children, ({ value }, tabCount) => ({
    color,
    inverse,
    selected: value === selectedValue,
    tabCount,
    onChange,
  }));

  const selectedIndex = values.lastIndexOf(selectedValue);

  return (
    <Surface
      testID={testID}
      style={[{ width: '100%', backgroundColor: inverse ? colors[color] : colors.white }, style]}
    >
      <View testID={TEST_IDS.Tabs_View_Children} role="tablist" style={{ flexDirection: 'row', width: '100%' }}>
        {tabs}
      </View>
      <TabIndicator
        index={Math.max(selectedIndex, 0)}
        count={tabs.length}
        color={selectedColor ?? colors[inverse ? getReadableTextColor(colors[color]) : color]}
      />
    </Surface>
  );
}
