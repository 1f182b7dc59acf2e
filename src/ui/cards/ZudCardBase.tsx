import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TEST_IDS, useZudTheme, type ZudColorKey } from '@/core';
import { getBorderRadius } from '@/ui/layout/getBorderRadius';

type ZudCardBaseProps = PropsWithChildren<{ backgroundColor?: ZudColorKey; style?: StyleProp<ViewStyle> }>;

export function ZudCardBase({ children, backgroundColor = 'white', style }: ZudCardBaseProps) {
  const { colors } = useZudTheme();
  return (
    <View
      testID={TEST_IDS.ZudCardBase_View_Children}
      style={[
        {
          borderRadius: getBorderRadius('md'),
          borderWidth: 1,
          borderColor: CARD_BORDER_COLOR,
          backgroundColor: colors[backgroundColor],
          overflow: 'hidden',
        },
        style,
      ]}
    >
      {children}
    </View>
  );
}

export const CARD_BORDER_COLOR = '#DEE3EE';
