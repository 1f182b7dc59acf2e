import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { EBrandingImage } from '@/common';
import { useZudThemeContext } from '@/core';
import { useLoyaltyContext } from '@/customer/loyalty/LoyaltyContext';
import { EkBrandImage, ZudText } from '@/ui';
import { LARGEST_TEXT } from './pointsTexts';

/** The number of points, in white. */
export function LoyaltyBalance() {
  const { images } = useZudThemeContext();
  const { loyaltyBalance, loadingLoyaltySummary } = useLoyaltyContext();
  return (
    <View style={styles.row}>
      {loadingLoyaltySummary ? (
        <ActivityIndicator color="white" accessibilityLabel="Loading" />
      ) : (
        <ZudText.H3 color="white" fontWeight="bold" maxFontSizeMultiplier={LARGEST_TEXT}>
          {loyaltyBalance.toLocaleString()}
        </ZudText.H3>
      )}
      {!!images[EBrandingImage.LoyaltyCardPointsIcon].uri && (
        <EkBrandImage brandImage={EBrandingImage.LoyaltyCardPointsIcon} height={24} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
