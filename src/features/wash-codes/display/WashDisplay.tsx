import { View } from 'react-native';
import { useGetDeviceType } from '@/ui';
import { WashDescription, type WashDescriptionProps } from './WashDescription';

export function WashDisplay(props: WashDescriptionProps) {
  const { isTablet } = useGetDeviceType();
  return (
    <View style={{ width: '100%', paddingHorizontal: isTablet ? 0 : 16 }}>
      <WashDescription {...props} />
    </View>
  );
}
