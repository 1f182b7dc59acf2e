import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { transparentize } from '@/common';
import { EkAutoScaledImage, useZudTheme } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { EkCard, EkText, EkTouchablePrimary, Icon } from '@/ui';
import { useGames } from './GamesContext';
import type { SpinnerGame } from './SpinnerGame';
import { convertMilisecondsToDays, hasFreeSpin } from './spinnerGames';
import { useOpenGame } from './useOpenGame';

interface SpinGameTileProps {
  gameState: SpinnerGame;
  /** In points. */
  width: number;
  /** Of a game that can be played. */
  accessibilityLabel: string;
  style?: StyleProp<ViewStyle>;
}

export function SpinGameTile({ gameState, width, accessibilityLabel, style }: SpinGameTileProps) {
  const { colors } = useZudTheme();
  const { buildSpinnerUrl } = useGames();
  const openGame = useOpenGame(ERootScreens.SpinnerGame);
  const { id, image_url } = gameState.configuration;
  const picture = image_url ? <EkAutoScaledImage source={{ uri: image_url }} width={width} /> : null;

  if (!hasFreeSpin(gameState)) {
    return (
      <View style={[styles.tile, { width }, style]}>
        <View style={styles.lockedPicture}>{picture}</View>
        <LinearGradient colors={[transparentize(colors.gray, 0), colors.gray]} style={StyleSheet.absoluteFill} />
        <View style={styles.lock}>
          <Icon name="lock" size={24} iconColor="white" />
          <EkText.Bold size={18} style={styles.lockText}>
            {getWaitingText(gameState.timeToNextSpin)}
          </EkText.Bold>
        </View>
      </View>
    );
  }
  return (
    <EkCard style={[{ width, backgroundColor: colors.surface }, style]}>
      <EkTouchablePrimary
        borderless
        accessibilityLabel={accessibilityLabel}
        onPress={() => openGame(buildSpinnerUrl(id))}
        style={styles.tile}
      >
        {picture}
      </EkTouchablePrimary>
    </EkCard>
  );
}

function getWaitingText(timeToNextSpin: number) {
  const days = convertMilisecondsToDays(timeToNextSpin);
  return `Next Free Spin in ${days} ${days > 1 ? 'Days' : 'Day'}`;
}

const styles = StyleSheet.create({
  tile: { borderRadius: 8, overflow: 'hidden' },
  lockedPicture: { opacity: 0.7 },
  lock: {
    position: 'absolute',
    bottom: 16,
    width: '100%',
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  lockText: { color: 'white' },
});
