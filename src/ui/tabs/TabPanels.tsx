import type { PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '@/core';
import { findPanelContent } from './findPanelContent';

/** Mounts only the content of the selected one of its `TabPanel`s. */
export function TabPanels({ value, children }: { value: unknown; children: ReactNode }) {
  return findPanelContent(children, value) ?? <View />;
}

export function TabPanel({ style, children }: PropsWithChildren<{ value: unknown; style?: StyleProp<ViewStyle> }>) {
  return (
    <View testID={TEST_IDS.TabPanel_View_Container} style={[{ flexGrow: 1, flexShrink: 0, flexBasis: 0 }, style]}>
      {children}
    </View>
  );
}
