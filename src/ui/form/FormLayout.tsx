import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '@/core';

type FormLayoutProps = PropsWithChildren<{ style?: StyleProp<ViewStyle>; testID?: string }>;

/** The centred column of a form. */
export function FormLayout({ style, testID = TEST_IDS.FormLayout_View_Children, children }: FormLayoutProps) {
  return (
    <View testID={testID} style={[{ width: '100%', maxWidth: 400, flex: 1, alignItems: 'center' }, style]}>
      {children}
    </View>
  );
}
