import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useZudTheme } from '@/core';
import { EkText, useGetDeviceType, ZudIcon, ZudImage, ZudPillWithText, ZudPressableCard, ZudText } from '@/ui';

export interface WashWalletSummaryCardProps {
  washTypeId: string;
  /** The wash's name. */
  washType: string;
  numberOfWashesAvailable: number;
  numberOfWashesExpiringSoon: number;
  imageUri?: string;
  onPress: () => unknown;
}

/** How many washes of one type a customer has yet to redeem. */
export function WashWalletSummaryCard({
  washType,
  numberOfWashesAvailable,
  numberOfWashesExpiringSoon,
  imageUri,
  onPress,
}: WashWalletSummaryCardProps) {
  const available = `${numberOfWashesAvailable} ${numberOfWashesAvailable > 1 ? 'Washes' : 'Wash'} Available`;
  const expiring =
    numberOfWashesExpiringSoon > 0 &&
    `${numberOfWashesExpiringSoon} ${numberOfWashesExpiringSoon > 1 ? 'Washes' : 'Wash'} Expiring Soon`;

  return (
    <ZudPressableCard
      padding={0}
      accessibilityLabel={[washType, available, expiring].filter(Boolean).join(', ')}
      onPress={onPress}
    >
      <View style={styles.content}>
        <Picture uri={imageUri} washType={washType} />
        {expiring && (
          <View style={styles.pill}>
            <ZudPillWithText text={expiring} iconLeft="alert-circle" colorType="error" shade="medium" size="md" />
          </View>
        )}
        <View style={styles.bar}>
          <ZudText.BodyMd color="white" fontWeight="bold" numberOfLines={1} style={styles.name}>
            {washType}
          </ZudText.BodyMd>
          <ZudText.BodySm color="white">{available}</ZudText.BodySm>
          <ZudIcon icon="chevron-right" size="sm" color="white" />
        </View>
      </View>
    </ZudPressableCard>
  );
}

function Picture({ uri, washType }: { uri?: string; washType: string }) {
  const { colors } = useZudTheme();
  const [missingUri, setMissingUri] = useState<string>();
  const height = useGetDeviceType().isLow ? 100 : 200;
  if (uri && uri !== missingUri) {
    return <ZudImage uri={uri} height={height} onLoadError={() => setMissingUri(uri)} />;
  }
  return (
    <View style={[styles.nameTile, { height }]}>
      <EkText.Bold size={22} style={{ textAlign: 'center', color: colors.primary }}>
        {washType}
      </EkText.Bold>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  pill: { position: 'absolute', top: 8, left: 8 },
  bar: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 12,
    // Dark enough for its texts on a white picture.
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  name: { flex: 1 },
  nameTile: { alignItems: 'center', justifyContent: 'center', padding: 16, paddingBottom: 48 },
});
