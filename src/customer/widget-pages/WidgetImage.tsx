import { Image, type ImageResizeMode, StyleSheet, View } from 'react-native';
import { DevLogger, EkAutoScaledImage } from '@/core';
import { useGetColor } from './useGetColor';
import { WidgetImageUri } from './WidgetImageUri';
import type { WidgetImageConfig } from './WidgetPageConfig';

export function WidgetImage({ configuration }: { configuration: WidgetImageConfig }) {
  const { image } = configuration;
  if (!image) return null;
  if (!IMAGE_TYPES.includes(image.type)) {
    DevLogger.warn(`Image type (${image.type}) not handled by image widget`);
    return null;
  }
  return (
    <WidgetImageUri image={image}>{uri => uri && <WidgetImageImage {...configuration} uri={uri} />}</WidgetImageUri>
  );
}

const IMAGE_TYPES = ['BRAND', 'CATEGORY_RANDOM', 'EXTERNAL'];

function WidgetImageImage({ uri, image: { overlay }, fit, width, height }: WidgetImageConfig & { uri: string }) {
  const { getColor } = useGetColor();
  const resizeMode = getResizeMode(fit);

  return (
    <View style={[styles.box, { width: width ?? '100%', height }]}>
      {width && height ? (
        <Image source={{ uri }} resizeMode={resizeMode} style={styles.filling} />
      ) : (
        <EkAutoScaledImage source={{ uri }} resizeMode={resizeMode} />
      )}
      {overlay && (
        <View
          style={[StyleSheet.absoluteFill, { backgroundColor: getColor(overlay.color), opacity: overlay.opacity }]}
        />
      )}
    </View>
  );
}

function getResizeMode(fit?: string) {
  if (!fit || fit === 'NONE') return;
  const mode = RESIZE_MODES.get(fit);
  if (!mode) DevLogger.warn(`Fit (${fit}) not handled by image widget`);
  return mode;
}

const RESIZE_MODES = new Map<string, ImageResizeMode>([
  ['CONTAIN', 'contain'],
  ['COVER', 'cover'],
  ['FILL', 'stretch'],
]);

const styles = StyleSheet.create({
  box: { alignSelf: 'center', overflow: 'hidden' },
  filling: { width: '100%', height: '100%' },
});
