import { ImageBackground, StyleSheet, View } from 'react-native';
import { EBrandingImage } from '@/common';
import { TEST_IDS, useZudTheme, useZudThemeContext } from '@/core';
import { LoyaltyPointsSummaryCondensed } from './LoyaltyPointsSummaryCondensed';
import { LoyaltyPointsSummaryContainer } from './LoyaltyPointsSummaryContainer';
import { LoyaltyRewardProgressTracker } from './LoyaltyRewardProgressTracker';

/** Width to height. */
export const DEFAULT_LOYALTY_BALANCE_CARD_RATIO = 1.92;

export function LoyaltyRewardsBalanceCard() {
  const { colors } = useZudTheme();
  const { uri } = useZudThemeContext().images[EBrandingImage.LoyaltyCardLoyaltyBanner];
  return (
    // Its texts are white, with and without a picture.
    <View
      testID={TEST_IDS.LoyaltyRewardsBalanceCard_View}
      style={[styles.card, { backgroundColor: colors.primaryDark }]}
    >
      <ImageBackground
        testID={TEST_IDS.LoyaltyRewardsBalanceCard_ImageBackground}
        source={uri ? { uri } : undefined}
        resizeMode="cover"
        style={styles.picture}
      >
        <LoyaltBalanceCardContent />
      </ImageBackground>
    </View>
  );
}

export function LoyaltBalanceCardContent({ condensed = false }) {
  return (
    <>
      <View testID={TEST_IDS.LoyaltyBalanceCardContent_View_Summary} style={styles.summary}>
        {condensed ? <LoyaltyPointsSummaryCondensed /> : <LoyaltyPointsSummaryContainer />}
      </View>
      <LoyaltyProgressBarContainer />
    </>
  );
}

function LoyaltyProgressBarContainer() {
  return (
    <View testID={TEST_IDS.LoyaltyBalanceCardContent_View_Progress} style={styles.progress}>
      <LoyaltyRewardProgressTracker type="rewardBalanceCard" />
    </View>
  );
}

const styles = StyleSheet.create({
  // On tablets it would else leave no room for anything below it.
  card: { width: '100%', maxWidth: 440, borderRadius: 8, overflow: 'hidden' },
  picture: { width: '100%', aspectRatio: DEFAULT_LOYALTY_BALANCE_CARD_RATIO },
  summary: { height: '66%', justifyContent: 'space-between', padding: 16 },
  // The last threshold's label stands out at the right.
  progress: { flex: 1, justifyContent: 'center', marginTop: -8, paddingHorizontal: 24 },
});
