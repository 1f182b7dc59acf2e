import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { EBrandingImage } from '@/common';
import { EkAutoScaledImage, useZudThemeContext } from '@/core';
import { ZudText } from '@/ui';

interface PointsWithIconProps extends Pick<ComponentProps<typeof ZudText.BodyMd>, 'color' | 'fontWeight'> {
  points: number;
  /** Of the icon. */
  height: number;
}

/** A number of points, with the tenant's sign for them. */
export function PointsWithIcon({ points, height, color = 'text', fontWeight }: PointsWithIconProps) {
  const { uri } = useZudThemeContext().images[EBrandingImage.LoyaltyCardPointsIcon];
  return (
    <View style={styles.row}>
      <ZudText.BodyMd color={color} fontWeight={fontWeight} numberOfLines={1}>
        {points.toLocaleString()}
      </ZudText.BodyMd>
      {!!uri && <EkAutoScaledImage source={{ uri }} height={height} />}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
