import { Image, StyleSheet, View } from 'react-native';
import { EBrandingImage } from '@/common';
import { useZudThemeContext } from '@/core';
import { EkBanner } from '@/ui';

export function ApServices() {
  const { uri } = useZudThemeContext().images[EBrandingImage.AvailableServices];

  return (
    <View style={styles.screen}>
      <EkBanner style={styles.banner} />
      {!!uri && (
        <Image source={{ uri }} accessibilityLabel="Available services" resizeMode="contain" style={styles.services} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  banner: { alignSelf: 'center', marginVertical: 16 },
  services: { flex: 1, width: '100%' },
});
