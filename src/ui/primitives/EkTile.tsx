import type { PropsWithChildren } from 'react';
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import { Surface } from 'react-native-paper';

type EkTileProps = PropsWithChildren<{
  width?: DimensionValue;
  height?: DimensionValue;
  elevation?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}>;

export function EkTile({ children, width = 128, height, elevation = 4, style, testID }: EkTileProps) {
  return (
    <Surface testID={testID} style={[{ width, height, elevation, borderRadius: 6 }, style]}>
      {children}
    </Surface>
  );
}
