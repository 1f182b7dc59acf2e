import { View } from 'react-native';
import { TEST_IDS } from '@/core';
import type { ZudColorType, ZudShade } from '@/ui/layout/getZudFontColor';
import { useGetZudColor } from '@/ui/layout/useGetZudColor';

type ZudCircleProps = { colorType: ZudColorType; shade?: ZudShade; size: keyof typeof DIAMETERS };

export function ZudCircle({ colorType, shade = 'medium', size }: ZudCircleProps) {
  const getColor = useGetZudColor();
  const diameter = DIAMETERS[size];
  if (!diameter) {
    throw new Error('Size not supported');
  }
  return (
    <View
      testID={TEST_IDS.ZudCircle_View_Circle}
      style={{
        width: diameter,
        height: diameter,
        borderRadius: diameter / 2,
        backgroundColor: getColor(colorType, shade),
      }}
    />
  );
}

const DIAMETERS = { sm: 8, md: 10, lg: 12 };
