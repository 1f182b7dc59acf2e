import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkCard, PressableButton, ZudImage } from '@/ui';

interface ArcadeGameTileProps {
  /** Of its sides, in points. */
  size: number;
  imgUrl?: string | null;
  accessibilityLabel: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export function ArcadeGameTile({ size, imgUrl, accessibilityLabel, onPress, style }: ArcadeGameTileProps) {
  const { colors } = useZudTheme();
  return (
    <EkCard style={[{ width: size, height: size, backgroundColor: colors.primaryBackground }, style]}>
      <PressableButton
        testID={TEST_IDS.GamesList_GameTile}
        accessibilityLabel={accessibilityLabel}
        onPress={onPress}
        style={({ pressed }) => [styles.picture, pressed && styles.pressed]}
      >
        <ZudImage uri={imgUrl} resizeMode="cover" noImageIcon="controller" />
      </PressableButton>
    </EkCard>
  );
}

const styles = StyleSheet.create({ picture: { flex: 1 }, pressed: { opacity: 0.5 } });
