import type { PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '@/core';
import { findPanelContent } from './findPanelContent';
import { withTestId } from './withTestId';

type TabPanelsProps = { value: unknown; testID?: string; children: ReactNode };

/** Mounts only the content of the selected one of its `TabPanel`s. */
export function TabPanels({ value, testID, children }: TabPanelsProps) {
  return withTestId(findPanelContent(children, value) ?? <View />, testID);
}

type TabPanelProps = PropsWithChildren<{ value: unknown; style?: StyleProp<ViewStyle>; testID?: string }>;

export function TabPanel({ style, testID = TEST_IDS.TabPanel_View_Container, children }: TabPanelProps) {
  return (
    <View testID={testID} style={[{ flexGrow: 1, flexShrink: 0, flexBasis: 0 }, style]}>
      {children}
    </View>
  );
}
