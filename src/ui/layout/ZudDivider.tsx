import { View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';

/** A thin line across, or down, its container. */
export function ZudDivider({ vertical = false }: { vertical?: boolean }) {
  const { colors } = useZudTheme();
  const size = vertical ? ({ width: 1, height: '100%' } as const) : ({ width: '100%', height: 1 } as const);
  return <View testID={TEST_IDS.ZudDivider_View} style={[size, { backgroundColor: colors.grayLight }]} />;
}
