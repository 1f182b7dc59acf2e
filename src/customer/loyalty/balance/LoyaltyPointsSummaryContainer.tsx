import { StyleSheet, View } from 'react-native';
import { EBrandingImage, EConfigurableText } from '@/common';
import { useConfigurableText, useZudTheme, useZudThemeContext } from '@/core';
import { useLoyaltyContext } from '@/customer/loyalty/LoyaltyContext';
import { getBalanceTitle } from '@/features/loyalty/getBalanceTitle';
import { EkBrandImage, EkLogo, EkText } from '@/ui';
import { LoyaltyBalance } from './LoyaltyBalance';
import { PointsTillNextRewardText } from './PointsTillNextRewardText';
import { capitalize, LARGEST_TEXT } from './pointsTexts';

/** The balance, and how far it is to the next reward. */
export function LoyaltyPointsSummaryContainer() {
  const { colors } = useZudTheme();
  const text = useConfigurableText();
  const { images } = useZudThemeContext();
  const { loyaltyBalance, loadingLoyaltySummary, loyaltyConfig, rewardTiers } = useLoyaltyContext();

  const pointsNamePlural = loyaltyConfig?.points_name_plural || 'points';
  const autoCapitalizePointsName = loyaltyConfig?.auto_capitalize_points_name ?? true;
  const title = getBalanceTitle(text, autoCapitalizePointsName ? capitalize(pointsNamePlural) : pointsNamePlural);

  return (
    <>
      <View style={styles.row}>
        {images[EBrandingImage.LoyaltyCardBrandLogo].uri ? (
          <EkBrandImage brandImage={EBrandingImage.LoyaltyCardBrandLogo} height={24} />
        ) : (
          <EkLogo height={24} />
        )}
        <EkText.Bold size={16} maxFontSizeMultiplier={LARGEST_TEXT} style={{ color: colors.white }}>
          {title}
        </EkText.Bold>
      </View>
      <View style={styles.row}>
        <View style={styles.nextReward}>
          {loyaltyBalance > 0 ? (
            <PointsTillNextRewardText
              loyaltyBalance={loyaltyBalance}
              rewardTiers={rewardTiers}
              pointsNamePlural={pointsNamePlural}
              pointsNameSingular={loyaltyConfig?.points_name_singular || 'point'}
              pointsFontColor={loyaltyConfig?.points_font_color}
              autoCapitalizePointsName={autoCapitalizePointsName}
            />
          ) : loadingLoyaltySummary ? null : (
            <EkText.Bold
              size={16}
              numberOfLines={2}
              adjustsFontSizeToFit
              maxFontSizeMultiplier={LARGEST_TEXT}
              style={{ color: colors.white }}
            >
              {text(
                EConfigurableText.LoyaltyPurchaseToEarnPoints,
                'Make purchases in the app and start earning points!!',
                'mayBeEmpty',
              )}
            </EkText.Bold>
          )}
        </View>
        <LoyaltyBalance />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  nextReward: { maxWidth: '60%' },
});
