import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { EkLogo } from './EkLogo';

/** The tenant's logo, as it stands above the forms of the sign-in. */
export function EkBanner({ style, testID }: { style?: StyleProp<ViewStyle>; testID?: string }) {
  const { width, height } = useGetDeviceType();
  return (
    <View testID={testID} style={[{ width: width * 0.75, height: height * 0.1 }, style]}>
      <EkLogo style={{ width: '100%', height: '100%' }} />
    </View>
  );
}
