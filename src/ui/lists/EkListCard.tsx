import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkChevronRight } from '@/ui/primitives/EkChevrons';
import { EkTouchableAccent } from '@/ui/primitives/EkTouchables';

type EkListCardProps = PropsWithChildren<{ onCardPress?: () => void; style?: StyleProp<ViewStyle>; testID?: string }>;

export function EkListCard({
  onCardPress,
  style,
  testID = TEST_IDS.ListCard_EkTouchableAccent,
  children,
}: EkListCardProps) {
  const { colors } = useZudTheme();
  return (
    <EkTouchableAccent testID={testID} disabled={!onCardPress} onPress={onCardPress}>
      <View
        style={[
          {
            flexDirection: 'row',
            alignItems: 'center',
            justifyContent: 'space-between',
            paddingVertical: 18,
            paddingHorizontal: '5%',
          },
          style,
        ]}
      >
        {children}
        {/* Keeps its place in rows that can't be pressed, so that all line up. */}
        <EkChevronRight color={onCardPress ? colors.accentText : 'transparent'} />
      </View>
    </EkTouchableAccent>
  );
}
