import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TEST_IDS } from '@/core';
import { ZudContainer } from '@/ui/layout/ZudContainer';

/** Two things at the ends of a line. The right one, mostly a pill or an icon, keeps its width as long as it can. */
export function ZudRow({ left, right }: { left?: ReactNode; right?: ReactNode }) {
  return (
    <ZudContainer
      testID={TEST_IDS.ZudRow_ZudContainer}
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      padding={1}
      gap={2}
    >
      <View style={{ flexShrink: 1 }}>{left}</View>
      <View style={{ maxWidth: '60%' }}>{right}</View>
    </ZudContainer>
  );
}
