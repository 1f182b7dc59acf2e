import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** As high as the status bar. */
export function StatusBarPlaceholder({ style, testID }: { style?: StyleProp<ViewStyle>; testID?: string }) {
  const { top } = useSafeAreaInsets();
  return <View testID={testID} style={[{ height: top }, style]} />;
}
