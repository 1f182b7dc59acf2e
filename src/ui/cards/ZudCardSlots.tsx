import type { PropsWithChildren } from 'react';
import { View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '@/core';
import { useCardStyles } from './useCardStyles';

/** The parts of a card, each padded but where it meets the next. Further properties are styles, and win. */
type SlotProps = PropsWithChildren<ViewStyle>;

export function ZudCardTop(props: SlotProps) {
  return <Slot testID={TEST_IDS.ZudCardTop_View_Children} paddingBottom={0} {...props} />;
}

export function ZudCardBottom(props: SlotProps) {
  return <Slot testID={TEST_IDS.ZudCardBottom_View_Children} paddingTop={0} {...props} />;
}

export function ZudCardLeft(props: SlotProps) {
  return <Slot testID={TEST_IDS.ZudCardLeft_View_Children} paddingRight={0} {...props} />;
}

export function ZudCardRight(props: SlotProps) {
  return <Slot testID={TEST_IDS.ZudCardRight_View_Children} paddingLeft={0} {...props} />;
}

export function ZudCardContent(props: SlotProps) {
  return <Slot testID={TEST_IDS.ZudCardContent_View_Children} flex={1} {...props} />;
}

function Slot({ children, testID, ...style }: SlotProps & { testID: string }) {
  const { padding } = useCardStyles();
  return (
    <View testID={testID} style={{ padding, ...style }}>
      {children}
    </View>
  );
}
