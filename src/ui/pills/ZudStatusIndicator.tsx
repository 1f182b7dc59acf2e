import { View } from 'react-native';
import { useZudTheme } from '@/core';

/** A dot in the colours of a traffic light; red unless told otherwise. */
export function ZudStatusIndicator({ status }: { status?: string }) {
  const { colors } = useZudTheme();
  const color = status === 'green' ? colors.success : status === 'yellow' ? colors.warning : colors.error;
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`Status: ${status === 'green' || status === 'yellow' ? status : 'red'}`}
      style={{ width: 20, height: 20, borderRadius: 10, backgroundColor: color }}
    />
  );
}
