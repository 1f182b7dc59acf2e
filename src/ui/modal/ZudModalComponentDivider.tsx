import { View } from 'react-native';
import { Divider } from 'react-native-paper';
import { useZudTheme } from '@/core';

/** Runs past the insets of the box that it stands in. */
export function ZudModalComponentDivider() {
  const { colors } = useZudTheme();
  return (
    <View style={{ width: '110%', alignSelf: 'center', marginTop: 16 }}>
      <Divider style={{ backgroundColor: colors.grayLight }} />
    </View>
  );
}
