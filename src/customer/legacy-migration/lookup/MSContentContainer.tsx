import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { darken } from '@/common';
import { TEST_IDS, useZudTheme } from '@/core';

type MSContentContainerProps = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

export function MSContentContainer({ style, children }: MSContentContainerProps) {
  return (
    <View testID={TEST_IDS.MsContentContainer_View_Children} style={[styles.container, style]}>
      {children}
    </View>
  );
}

/** The dark band with which the steps of a migration begin. */
export function MSContentContainerWithBackground({ style, children }: MSContentContainerProps) {
  const { colors } = useZudTheme();
  return (
    <MSContentContainer style={[{ backgroundColor: darken(colors.primary, 0.5) }, style]}>
      {children}
    </MSContentContainer>
  );
}

const styles = StyleSheet.create({
  container: { width: '100%', padding: 24, alignItems: 'center', justifyContent: 'center' },
});
