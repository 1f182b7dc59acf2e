import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Surface } from 'react-native-paper';
import { TEST_IDS } from '@/core';
import { EkTouchablePrimary } from './EkTouchables';

export type EkCardButtonBaseProps = PropsWithChildren<{
  surfaceStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  onPress?: () => void;
  testID?: string;
}>;

export function EkCardButtonBase({
  surfaceStyle,
  disabled,
  onPress,
  testID = TEST_IDS.CardButton_EkTouchablePrimary_Children,
  children,
}: EkCardButtonBaseProps) {
  return (
    <Surface
      testID={TEST_IDS.CardButton_Surface}
      style={[{ elevation: 8, width: 300, maxWidth: '100%', borderRadius: 6 }, surfaceStyle]}
    >
      <EkTouchablePrimary testID={testID} onPress={onPress} disabled={disabled} borderless style={{ borderRadius: 6 }}>
        {children}
      </EkTouchablePrimary>
    </Surface>
  );
}
