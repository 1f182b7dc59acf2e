import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TEST_IDS } from '@/core';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { EkText, useIsFocusedEffect, ZudTabOld, ZudTabPanelOld, ZudTabPanelsOld, ZudTabsOld } from '@/ui';
import { LoyaltyRewardsBalanceCard } from './balance/LoyaltyRewardsBalanceCard';
import { getExpiringPoints } from './expiring/getExpiringPoints';
import { LoyaltyMyPointsTab } from './expiring/LoyaltyMyPointsTab';
import { LoyaltyHistoryTab } from './history/LoyaltyHistoryTab';
import { useLoyaltyContext } from './LoyaltyContext';
import { LoyaltyRewardsTab } from './rewards/LoyaltyRewardsTab';
import { useLoyaltyDynamicText } from './useLoyaltyDynamicText';

export function LoyaltyRewardsInitialScreen() {
  const { isLoyaltyActive, isLoyaltyMissing, loadingLoyaltyConfig, refreshLoyalty } = useLoyaltyContext();
  useIsFocusedEffect(() => {
    refreshLoyalty();
  });

  if (isLoyaltyMissing) return <SomethingWentWrongScreen retry={refreshLoyalty} />;
  if (isLoyaltyActive || loadingLoyaltyConfig) return <Loyalty />;
  return <EkText>Loyalty is not active. Hide menu options?</EkText>;
}

type LoyaltyTabValue = 'rewards' | 'myPoints' | 'history';

function Loyalty() {
  const { loyaltyConfig, loyaltySummary } = useLoyaltyContext();
  const { LOYALTY_EXPIRING_POINTS_TAB } = useLoyaltyDynamicText();
  const [tab, setTab] = useState<LoyaltyTabValue>('rewards');
  const expiring = getExpiringPoints(loyaltySummary.transactionHistory);
  const hasExpiring = expiring.recentlyExpiredPoints.length > 0 || expiring.expiringSoonPoints.length > 0;

  return (
    <View testID={TEST_IDS.LoyaltyRewardsInitialScreen_View_Ancestor} style={styles.screen}>
      <View testID={TEST_IDS.LoyaltyRewardsInitialScreen_View_BalanceCard} style={styles.balance}>
        <LoyaltyRewardsBalanceCard />
      </View>
      <ZudTabsOld value={tab} onChange={setTab}>
        <ZudTabOld value="rewards" label="Rewards" />
        <ZudTabOld
          value="myPoints"
          label={LOYALTY_EXPIRING_POINTS_TAB}
          hide={!loyaltyConfig?.expiration_term && !hasExpiring}
        />
        <ZudTabOld value="history" label="History" />
      </ZudTabsOld>
      <ZudTabPanelsOld value={tab}>
        <ZudTabPanelOld value="rewards">
          <LoyaltyRewardsTab />
        </ZudTabPanelOld>
        <ZudTabPanelOld value="myPoints">
          <LoyaltyMyPointsTab {...expiring} />
        </ZudTabPanelOld>
        <ZudTabPanelOld value="history">
          <LoyaltyHistoryTab />
        </ZudTabPanelOld>
      </ZudTabPanelsOld>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  balance: { alignItems: 'center', padding: 16 },
});
