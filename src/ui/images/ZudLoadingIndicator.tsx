import { View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import type { ZudColorType, ZudShade } from '@/ui/layout/getZudFontColor';
import { useGetZudColor } from '@/ui/layout/useGetZudColor';

type ZudLoadingIndicatorProps = {
  size?: keyof typeof SIZES;
  loading?: boolean;
  colorType?: ZudColorType;
  shade?: ZudShade;
  testID?: string;
};

export function ZudLoadingIndicator({
  size = 'md',
  loading = true,
  colorType = 'primary',
  shade = 'medium',
  testID,
}: ZudLoadingIndicatorProps) {
  const getColor = useGetZudColor();
  if (!loading) {
    return null;
  }
  if (!(size in SIZES)) {
    throw new Error(`Invalid size: ${size}`);
  }
  return (
    <View style={{ flex: 1, justifyContent: 'center' }}>
      <ActivityIndicator
        testID={testID}
        accessibilityLabel="Loading"
        size={SIZES[size]}
        color={getColor(colorType, shade)}
      />
    </View>
  );
}

const SIZES = { sm: 18, md: 30, lg: 42, xl: 54, xxl: 66 };
