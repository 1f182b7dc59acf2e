import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { ZudColorKey } from '@/core';
import { useZudTheme } from '@/core';
import { cloneTabs } from './cloneTabs';
import { TabIndicator } from './TabIndicator';
import type { ZudTabProps } from './ZudTab';

type ZudTabsProps<Value> = {
  selectedTabValue: Value;
  selectedColor?: ZudColorKey;
  /** `ZudTab`s. */
  children: ReactNode;
  onChange: (value: Value) => void;
  testID?: string;
};

export function ZudTabs<Value>({
  selectedTabValue,
  selectedColor = 'primary',
  children,
  onChange,
  testID,
}: ZudTabsProps<Value>) {
  const { colors } = useZudTheme();
  const { tabs, values } = cloneTabs<ZudTabProps<Value>>(children, ({ value }, count) => ({
    selectedColor,
    selected: value === selectedTabValue,
    onChange,
    tabWidth: `${100 / count}%`,
  }));

  return (
    <View testID={testID} style={{ width: '100%', backgroundColor: colors.white, overflow: 'hidden' }}>
      <View role="tablist" style={{ flexDirection: 'row', width: '100%' }}>
        {tabs}
      </View>
      <TabIndicator index={values.indexOf(selectedTabValue)} count={tabs.length} color={colors[selectedColor]} />
    </View>
  );
}
