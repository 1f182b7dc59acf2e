import { StyleSheet, View } from 'react-native';
import { EBrandingImage } from '@/common';
import { useZudTheme } from '@/core';
import { EkText, ZudBrandImage } from '@/ui';

export function ReferralSummaryCard({ referralSavings }: { referralSavings: number }) {
  const { colors } = useZudTheme();
  const color = colors.accentText;

  return (
    <View style={styles.card}>
      <View style={[styles.banner, { backgroundColor: colors.primaryBackground }]}>
        <EkText.Bold accessibilityRole="header" style={{ color: colors.primary }}>
          LIFETIME SAVINGS
        </EkText.Bold>
      </View>
      <View style={styles.savings}>
        {referralSavings !== 0 && (
          <ZudBrandImage image={EBrandingImage.Trophy} width="45%" height={135} resizeMode="contain" />
        )}
        <EkText numberOfLines={1} adjustsFontSizeToFit size={40} style={{ flexShrink: 1, color }}>
          $
          <EkText.Bold size={75} style={{ color }}>
            {referralSavings}
          </EkText.Bold>
        </EkText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: 'white',
    boxShadow: '0 2px 5px rgba(0, 0, 0, 0.3)',
  },
  banner: { alignItems: 'center', padding: 10 },
  savings: { height: 145, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
});
