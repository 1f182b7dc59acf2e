import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Snackbar } from 'react-native-paper';
import { EBrandingImage } from '@/common';
import { ErrorUtility, useZudTheme } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useLocationContext } from '@/features/locations/LocationContext';
import { SalesDisabledScreen } from '@/features/support/SalesDisabledScreen';
import { copyText } from '@/sdk/clipboard';
import { EkShareButton, EkText, EkTitle, useGetDeviceType, ZudBrandImage, ZudButton } from '@/ui';
import { useReferralTexts } from './useReferralTexts';

/** The code that customers give to friends, who then get both of them a discount. */
export function EkReferralsScreen() {
  const { closestLocationByGeoLocation: site } = useLocationContext();
  return site && !site.allow_refer_a_friend ? <SalesDisabledScreen /> : <ReferralCode />;
}

function ReferralCode() {
  const { colors } = useZudTheme();
  const { height } = useGetDeviceType();
  const navigation = useRootNavigation();
  const { code, title, description, copyLabel, activityLabel, message, subject } = useReferralTexts();
  const [isCopied, setIsCopied] = useState(false);

  const copy = async () => {
    if (await ErrorUtility.watchError(() => copyText(code)).catch(() => false)) setIsCopied(true);
  };

  return (
    <View style={[styles.screen, { backgroundColor: colors.surface }]}>
      <ScrollView contentContainerStyle={styles.content}>
        <ZudBrandImage image={EBrandingImage.ReferralBonus} height={height * 0.22} resizeMode="contain" />
        <EkTitle accessibilityRole="header" style={styles.centered}>
          {title}
        </EkTitle>
        <EkText size={16} style={styles.centered}>
          {description}
        </EkText>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`Copy your code ${code}`}
          onPress={copy}
          style={[styles.code, { borderColor: colors.primaryLight }]}
        >
          <EkTitle size={24}>{code}</EkTitle>
        </Pressable>
        <View style={styles.button}>
          <ZudButton buttonType="outlined" size="sm" fullWidth label={copyLabel} onPress={copy} />
        </View>
        <EkShareButton
          size={40}
          shareContent={{ message, title: subject }}
          shareOptions={{ subject, dialogTitle: subject }}
        />
        <View style={styles.button}>
          <ZudButton
            buttonType="text"
            colorType="primary"
            fullWidth
            label={activityLabel}
            onPress={() => navigation.navigate(ERootScreens.ReferralRoot, { screen: 'ReferralActivity' })}
          />
        </View>
      </ScrollView>
      <Snackbar
        visible={isCopied}
        duration={COPIED_MS}
        onDismiss={() => setIsCopied(false)}
        style={{ backgroundColor: colors.primaryLight }}
      >
        Referral code copied
      </Snackbar>
    </View>
  );
}

const COPIED_MS = 2000;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { alignItems: 'center', gap: 20, padding: 24 },
  centered: { maxWidth: 500, textAlign: 'center' },
  code: { paddingVertical: 12, paddingHorizontal: 32, borderWidth: 1, borderStyle: 'dashed' },
  button: { width: '100%', maxWidth: 300 },
});
