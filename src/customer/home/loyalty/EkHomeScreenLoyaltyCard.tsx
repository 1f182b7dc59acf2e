import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { TEST_IDS, useZudTheme } from '@/core';
import { LoyaltyRewardProgressTracker } from '@/customer/loyalty/balance/LoyaltyRewardProgressTracker';
import { useLoyaltyContext } from '@/customer/loyalty/LoyaltyContext';
import { EkSeparator, ZudButton, ZudText } from '@/ui';
import { useHomeScreenLoyaltyCard } from './useHomeScreenLoyaltyCard';

/** The customer's points, and how far they are from the rewards. */
export function EkHomeScreenLoyaltyCard() {
  const { colors } = useZudTheme();
  const card = useHomeScreenLoyaltyCard();

  return (
    <View
      testID={TEST_IDS.HomeScreenLoyaltyCard_View_Ancestor}
      role="group"
      accessibilityLabel="Loyalty points home screen widget"
      style={styles.card}
    >
      <View testID={TEST_IDS.HomeScreenLoyaltyCard_View_Header} style={styles.header}>
        <View role="group" accessibilityLabel="Loyalty home screen card title" style={styles.headerText}>
          <ZudText.BodyMd color="gray900">{card.LOYALTY_HOME_SCREEN_CARD_TITLE}</ZudText.BodyMd>
        </View>
        {!!card.pointsExpiringText && (
          <View role="group" accessibilityLabel="Count of points expiring soon" style={styles.headerText}>
            <ZudText.BodySm color="gray700" fontWeight="light">
              {card.pointsExpiringText}
            </ZudText.BodySm>
          </View>
        )}
      </View>
      <View testID={TEST_IDS.HomeScreenLoyaltyCard_View_Content} style={styles.content}>
        <Balance label={card.loyaltyHomeScreenLabel || card.pointsBalanceName} />
        <View
          testID={TEST_IDS.HomeScreenLoyaltyCard_View_Progress}
          role="group"
          accessibilityLabel="Loyalty points progress bar"
          style={{ flex: 1 }}
        >
          <LoyaltyRewardProgressTracker type="homeScreen" />
        </View>
      </View>
      {card.showViewRewardsButton && (
        <View style={styles.button}>
          <ZudButton
            testID={TEST_IDS.HomeScreenLoyaltyCard_WideButton}
            buttonType="outlined"
            size="sm"
            fullWidth
            label={card.LOYALTY_HOME_SCREEN_BUTTON}
            onPress={card.navToLoyalty}
          />
        </View>
      )}
      <EkSeparator
        testID={TEST_IDS.HomeScreenLoyaltyCard_View_Separator}
        style={{ width: '100%', height: 1, marginTop: 8, backgroundColor: colors.grayMedium }}
      />
    </View>
  );
}

function Balance({ label }: { label: string }) {
  const { loadingLoyalty, loyaltyBalance } = useLoyaltyContext();
  if (loadingLoyalty) {
    return (
      <ActivityIndicator
        testID={TEST_IDS.HomeScreenLoyaltyCard_ActivityIndicator}
        accessibilityLabel="Loading"
        style={{ height: 38 }}
      />
    );
  }
  return (
    <View testID={TEST_IDS.HomeScreenLoyaltyCard_View_PointsBal}>
      <View role="group" accessibilityLabel="Loyalty points balance">
        <ZudText.BodyXl fontWeight="bold" color="gray900" align="center">
          {loyaltyBalance.toLocaleString()}
        </ZudText.BodyXl>
      </View>
      <View role="group" accessibilityLabel="Loyalty points name">
        <ZudText.BodySm fontWeight="light" color="gray700" align="center">
          {label}
        </ZudText.BodySm>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, paddingHorizontal: '5%' },
  header: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 12 },
  headerText: { flexShrink: 1 },
  content: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  button: { width: '100%', maxWidth: 400, alignSelf: 'center' },
});
