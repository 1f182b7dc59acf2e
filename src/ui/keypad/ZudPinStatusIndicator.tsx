import { View } from 'react-native';
import { useZudTheme } from '@/core';

type ZudPinStatusIndicatorProps = { filled: boolean; isTablet: boolean };

export function ZudPinStatusIndicator({ filled, isTablet }: ZudPinStatusIndicatorProps) {
  const { colors } = useZudTheme();
  const diameter = isTablet ? 32 : 24;

  return (
    <View
      style={{
        ...circle(diameter),
        alignItems: 'center',
        justifyContent: 'center',
        borderWidth: 2,
        borderColor: colors.gray400,
        backgroundColor: colors.white,
      }}
    >
      {filled && <View style={{ ...circle(diameter / 2), backgroundColor: colors.primary }} />}
    </View>
  );
}

const circle = (diameter: number) => ({ width: diameter, height: diameter, borderRadius: diameter / 2 });
