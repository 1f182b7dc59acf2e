import { useEffect, useEffectEvent } from 'react';
import { ImageBackground, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { EBrandingImage, formatCurrency, MonetaryValue } from '@/common';
import { EkAutoScaledImage, TEST_IDS, useOnChange, useOnReturn, useZudTheme, useZudThemeContext } from '@/core';
import { EkLogo, EkText, Icon } from '@/ui';
import { formatRefreshDate } from './formatRefreshDate';
import { BALANCE_TYPE, type WalletBalance } from './WalletBalance';
import { useWalletContext } from './WalletContext';

type BalanceCardProps = {
  style?: StyleProp<ViewStyle>;
  /** For a balance that changes while the customer looks at it. */
  autoRefreshBalance?: boolean;
};

/** The money in the customer's wallet, and when that was last known. */
export function BalanceCard({ style, autoRefreshBalance = false }: BalanceCardProps) {
  const { walletBalance, balanceDate, loading, refreshWalletBalance } = useWalletContext();
  const { colors } = useZudTheme();
  const { images } = useZudThemeContext();
  const background = images[EBrandingImage.BalanceCardBackground];

  useOnChange(refreshWalletBalance, []);
  useOnReturn(refreshWalletBalance);
  useWhileOn(autoRefreshBalance, refreshWalletBalance);

  return (
    <View testID={TEST_IDS.BalanceCard_View_Ancestor} style={[styles.card, { backgroundColor: colors.primary }, style]}>
      <ImageBackground
        testID={TEST_IDS.BalanceCard_ImageBackground}
        source={background.uri ? background : undefined}
        resizeMode="cover"
      >
        <View testID={TEST_IDS.BalanceCard_View_Content} style={styles.content}>
          {images[EBrandingImage.WalletLogo].uri ? (
            <EkAutoScaledImage source={images[EBrandingImage.WalletLogo]} height={LOGO_HEIGHT} resizeMode="contain" />
          ) : (
            <EkLogo height={LOGO_HEIGHT} />
          )}
          <View>
            <EkText testID={TEST_IDS.BalanceCard_EkText_AvailBal} size={14} style={styles.text}>
              Available Balance
            </EkText>
            <EkText testID={TEST_IDS.BalanceCard_EkText_WalletBal} size={40} style={styles.text}>
              {balanceDate ? writeBalance(walletBalance) : '–'}
            </EkText>
          </View>
          <View testID={TEST_IDS.BalanceCard_View_Updated} style={styles.updated}>
            <EkText testID={TEST_IDS.BalanceCard_EkText_Updated} size={12} style={styles.text}>
              {balanceDate
                ? `Updated ${formatRefreshDate(balanceDate)}`
                : !loading && 'Your balance could not be loaded'}
            </EkText>
            {loading ? (
              <ActivityIndicator
                testID={TEST_IDS.BalanceCard_ActivityIndicator}
                accessibilityLabel="Loading"
                size={24}
                color="white"
              />
            ) : (
              <Icon
                testID={TEST_IDS.BalanceCard_MaterialCommunityIcons_Refresh}
                name="refresh"
                accessibilityLabel="Refresh balance"
                iconColor="white"
                size={24}
                onPress={refreshWalletBalance}
              />
            )}
          </View>
        </View>
      </ImageBackground>
    </View>
  );
}

function writeBalance({ type, value }: WalletBalance) {
  return `${type === BALANCE_TYPE.Debit ? '-' : ''}${formatCurrency(MonetaryValue.getDollars(value))}`;
}

function useWhileOn(isOn: boolean, step: () => unknown) {
  const run = useEffectEvent(step);

  useEffect(() => {
    if (!isOn) return;
    const timer = setInterval(() => run(), REFRESH_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [isOn]);
}

const REFRESH_INTERVAL_MS = 15_000;
const LOGO_HEIGHT = 32;

const styles = StyleSheet.create({
  card: { borderRadius: 8, overflow: 'hidden' },
  content: { padding: 16, gap: 16 },
  text: { color: 'white' },
  updated: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
