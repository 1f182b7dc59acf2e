import { View } from 'react-native';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { ZudText } from '@/ui/text/ZudText';

/** Labels with their values, two pairs a line on tablets. */
export function ZudInfoList({ items }: { items: { label: string; value: string }[] }) {
  const { isTablet } = useGetDeviceType();
  const [Label, Value] = isTablet ? [ZudText.H6, ZudText.P_Old] : [ZudText.P_Old, ZudText.H5_Old];
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start' }}>
      {items.map(({ label, value }) => (
        <View key={`${label} ${value}`} style={{ width: isTablet ? '50%' : '100%', marginVertical: 8 }}>
          <Label fontWeight="bold">{label}</Label>
          <Value color="info">{value}</Value>
        </View>
      ))}
    </View>
  );
}
