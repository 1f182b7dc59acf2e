import { type DimensionValue, View } from 'react-native';
import { TEST_IDS } from '@/core';

/** An empty box, in points. */
export function ZudSpacer({ height, width }: { height?: DimensionValue; width?: DimensionValue }) {
  return <View testID={TEST_IDS.ZudSpacer_View} style={{ height, width }} />;
}
