import { View } from 'react-native';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { ZudPinStatusIndicator } from './ZudPinStatusIndicator';

type ZudPinStatusIndicatorsProps = { totalNodes: number; filledNodes: number };

export function ZudPinStatusIndicators({ totalNodes, filledNodes }: ZudPinStatusIndicatorsProps) {
  const { isTablet } = useGetDeviceType();
  const positions = Array.from({ length: totalNodes }, (_, position) => position);

  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${filledNodes} of ${totalNodes} digits entered`}
      accessibilityLiveRegion="polite"
      style={{ flexDirection: 'row', justifyContent: 'center', gap: 8 }}
    >
      {positions.map(position => (
        <ZudPinStatusIndicator key={position} filled={position < filledNodes} isTablet={isTablet} />
      ))}
    </View>
  );
}
