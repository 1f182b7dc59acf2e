import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useZudTheme, type ZudColorKey } from '@/core';
import { useZudIconSize, ZudIcon } from './ZudIcon';

type ZudTileIconProps = Omit<ComponentProps<typeof ZudIcon>, 'color'> & {
  mode?: 'filled' | 'outlined' | 'plain';
  backgroundColor?: ZudColorKey;
  borderColor?: ZudColorKey;
  iconColor?: ZudColorKey;
};

/** An icon in a circle. */
export function ZudTileIcon({
  size = 'md',
  mode = 'filled',
  backgroundColor = 'grayLighter',
  borderColor = 'grayLight',
  iconColor,
  ...icon
}: ZudTileIconProps) {
  const { colors } = useZudTheme();
  const diameter = useZudIconSize(size) + 32;
  return (
    <View
      style={[
        { width: diameter, height: diameter, alignItems: 'center', justifyContent: 'center', borderRadius: 100 },
        mode === 'filled' && { backgroundColor: colors[backgroundColor] },
        mode === 'outlined' && { borderWidth: 1, borderColor: colors[borderColor] },
      ]}
    >
      <ZudIcon {...icon} size={size} color={iconColor} />
    </View>
  );
}
