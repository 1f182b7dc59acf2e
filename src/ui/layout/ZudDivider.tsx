import { View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';

/** A thin line across, or down, its container. */
export function ZudDivider({
  vertical = false,
  testID = TEST_IDS.ZudDivider_View,
}: {
  vertical?: boolean;
  testID?: string;
}) {
  const { colors } = useZudTheme();
  const size = vertical ? ({ width: 1, height: '100%' } as const) : ({ width: '100%', height: 1 } as const);
  return <View testID={testID} style={[size, { backgroundColor: colors.grayLight }]} />;
}
