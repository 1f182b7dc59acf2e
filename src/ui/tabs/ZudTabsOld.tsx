import { useZudTheme } from '@/core';
import { Tab, type TabProps } from './Tab';
import { TabPanel, TabPanels } from './TabPanels';
import { Tabs, type TabsProps } from './Tabs';

/** The older tabs in the look of the newer screens. */
export function ZudTabsOld<Value>(props: TabsProps<Value>) {
  const { colors } = useZudTheme();
  return <Tabs selectedColor={colors.accent} {...props} />;
}

export function ZudTabOld<Value>({ textStyle, ...props }: TabProps<Value>) {
  const { colors } = useZudTheme();
  return (
    <Tab
      containerStyle={{ borderBottomWidth: 2, borderBottomColor: colors.grayLighter }}
      {...props}
      textStyle={[
        { fontWeight: '700', fontSize: 16, lineHeight: 20, textTransform: 'capitalize', letterSpacing: 1 },
        textStyle,
      ]}
    />
  );
}

export { TabPanel as ZudTabPanelOld, TabPanels as ZudTabPanelsOld };
