import { View, type ViewProps } from 'react-native';
import { useZudTheme } from '@/core';

export function EkSeparator({ style, ...props }: ViewProps) {
  const { colors } = useZudTheme();
  return (
    <View
      {...props}
      style={[
        { width: '90%', height: 2, borderRadius: 3, marginHorizontal: 'auto', backgroundColor: colors.grayLight },
        style,
      ]}
    />
  );
}
