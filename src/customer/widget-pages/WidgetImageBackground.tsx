import type { PropsWithChildren } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { TEST_IDS } from '@/core';
import { toPadding } from './toStyle';
import { useGetColor } from './useGetColor';
import { WidgetImageUri } from './WidgetImageUri';
import type { WidgetBackground, WidgetSpacing } from './WidgetPageConfig';

type WidgetImageBackgroundProps = PropsWithChildren<{ background: WidgetBackground; padding?: WidgetSpacing }>;

/** A picture that grows with what stands before it. */
export function WidgetImageBackground({ background: { image }, padding, children }: WidgetImageBackgroundProps) {
  const { getColor } = useGetColor();
  const overlay = image?.overlay;

  return (
    <View testID={TEST_IDS.WidgetImageBackground_ImageBackground} style={toPadding(padding)}>
      <WidgetImageUri image={image}>
        {uri =>
          uri && (
            <View
              style={[
                StyleSheet.absoluteFill,
                overlay && { backgroundColor: getColor(overlay.color), opacity: overlay.opacity ?? 0.5 },
              ]}
            >
              <Image source={{ uri }} style={styles.picture} />
            </View>
          )
        }
      </WidgetImageUri>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
