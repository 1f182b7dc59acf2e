import { StyleSheet, View } from 'react-native';
import { EkLoadingScreen, ELoaderOptions, useBrandingContext } from '@/core';

/** Plays over a code, so that a picture of it isn't taken for the code itself. */
export function CodeAnimation() {
  const { info } = useBrandingContext();
  if (!info?.show_code_animation) return null;
  return (
    <View aria-hidden style={styles.layer}>
      <EkLoadingScreen
        animationKey={ELoaderOptions.MobileCheckoutOverlay}
        fallbackToDefault={false}
        resizeMode="cover"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
});
