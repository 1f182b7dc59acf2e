import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkText } from '@/ui';

/** A badge on the upper edge of a card. */
export function CardBanner({ children }: PropsWithChildren) {
  const { colors } = useZudTheme();
  return (
    <View style={{ position: 'absolute', top: -12, left: 16, right: 16, alignItems: 'center', pointerEvents: 'none' }}>
      <View style={{ borderRadius: 4, paddingVertical: 4, paddingHorizontal: 12, backgroundColor: colors.accent }}>
        <EkText.Bold testID={TEST_IDS.CardBanner_EkTextBold} size={12} style={{ color: colors.white }}>
          {children}
        </EkText.Bold>
      </View>
    </View>
  );
}
