import { StyleSheet, View } from 'react-native';
import type { ZudColorKey } from '@/core';
import { ZudIcon, type ZudIconSize } from '@/ui/icons/ZudIcon';
import { usePositionStyles, type ZudContainerStyleProps } from '@/ui/layout/useZudContainerStyles';

type ZudIconBadgeProps = {
  icon: string;
  color?: ZudColorKey;
  size?: ZudIconSize;
  positionConfig?: Pick<ZudContainerStyleProps, 'position' | 'positionLocation'>;
};

/** An icon on a white disc, which fills the holes of the glyph. */
export function ZudIconBadge({ icon, color = 'accent', size = 'xs', positionConfig = {} }: ZudIconBadgeProps) {
  const [length, disc] = size === 'xs' ? [28, 20] : [32, 24];
  return (
    <View style={[styles.centred, { width: length, height: length }, usePositionStyles(positionConfig)]}>
      <View style={{ width: disc, height: disc, borderRadius: disc / 2, backgroundColor: '#FFFFFF' }} />
      <View style={[StyleSheet.absoluteFill, styles.centred]}>
        <ZudIcon icon={icon} color={color} size={size} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
