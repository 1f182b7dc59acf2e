import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '@/core';
import { Icon } from '@/ui';

type DisclaimerInfoProps = PropsWithChildren<{ style?: StyleProp<ViewStyle>; testID?: string }>;

/** A note beside an information sign. */
export function DisclaimerInfo({
  style,
  testID = TEST_IDS.DisclaimerInfo_View_Ancestor,
  children,
}: DisclaimerInfoProps) {
  return (
    <View testID={testID} style={[{ width: '100%', flexDirection: 'row', alignItems: 'center', gap: 8 }, style]}>
      <Icon testID={TEST_IDS.DisclaimerInfo_MaterialIcons} name="information-outline" />
      <View style={{ flex: 1 }}>{children}</View>
    </View>
  );
}
