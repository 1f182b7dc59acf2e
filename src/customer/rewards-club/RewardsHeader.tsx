import { View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { EBrandingImage, EConfigurableText, formatNumber, getReadableTextColor } from '@/common';
import { EkAutoScaledImage, TEST_IDS, useConfigurableText, useOnChange, useZudTheme, useZudThemeContext } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { ImageUtility } from '@/features/vehicles/ImageUtility';
import { EkText, Icon, PressableButton, TopBar, useAction, useRefreshEffect } from '@/ui';
import { useKrsContext } from './KrsContext';

export const REWARDS_HEADER_HEIGHT = 55;

/** The customer's points in the rewards club, above the tabs. */
export function RewardsHeader() {
  const { colors } = useZudTheme();
  const { cardNumber, balance, refreshBalance } = useKrsContext();
  const color = colors[getReadableTextColor(colors.primary)];
  return (
    <TopBar
      testID={TEST_IDS.RewardsHeader_TopBar}
      height={REWARDS_HEADER_HEIGHT}
      backgroundColor={colors.primary}
      headerLeft={() => (
        <RewardsLeftHeader cardNumber={cardNumber} balance={balance} refreshBalance={refreshBalance} color={color} />
      )}
      headerRight={() => <RewardsRightHeader />}
    />
  );
}

type RewardsLeftHeaderProps = Pick<ReturnType<typeof useKrsContext>, 'cardNumber' | 'balance' | 'refreshBalance'> & {
  color: string;
};

export function RewardsLeftHeader({ cardNumber, balance, refreshBalance, color }: RewardsLeftHeaderProps) {
  const refresh = useAction(refreshBalance);
  const openRewards = useOpenRewards();
  const text = useConfigurableText();
  useRefreshEffect(refreshBalance);

  if (cardNumber === null) {
    return (
      <PressableButton
        testID={TEST_IDS.RewardsLeftHeader_Pressable_KRSSignInNav}
        onPress={openRewards}
        style={{ flexDirection: 'row', alignItems: 'center', minHeight: 44 }}
      >
        <EkText.Bold
          testID={TEST_IDS.RewardsLeftHeader_EkTextBold_KRSSignOutHeaderDyn}
          size={16}
          style={{ color, flexShrink: 1 }}
        >
          {text(EConfigurableText.KrsSignedOutHeader, 'Connect your rewards card')}
        </EkText.Bold>
        <Icon name="chevron-right" size={24} iconColor={color} />
      </PressableButton>
    );
  }
  if (balance === null) {
    return (
      <ActivityIndicator
        testID={TEST_IDS.RewardsLeftHeader_ActivityIndicator}
        accessibilityLabel="Loading"
        size="small"
        color={color}
      />
    );
  }
  return (
    <PressableButton
      testID={TEST_IDS.RewardsLeftHeader_Pressable_RefreshBal}
      accessibilityLabel={`${formatNumber(Number(balance))} points, refresh`}
      onPress={refresh.run}
      style={{ flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 }}
    >
      <View>
        <EkText.Bold testID={TEST_IDS.RewardsLeftHeader_EkTextBold_Balance} size={24} style={{ color }}>
          {formatNumber(Number(balance))}
        </EkText.Bold>
        <EkText testID={TEST_IDS.RewardsLeftHeader_EkText_Points} size={12} style={{ color }}>
          points
        </EkText>
      </View>
      <Icon
        testID={TEST_IDS.RewardsLeftHeader_Icon_Reload}
        name="reload"
        size={22}
        iconColor={color}
        loading={refresh.isBusy}
      />
    </PressableButton>
  );
}

export function RewardsRightHeader() {
  const { uri } = useZudThemeContext().images[EBrandingImage.KrsHeader];
  const openRewards = useOpenRewards();
  useOnChange(() => uri && ImageUtility.prefetchImages([uri]), [uri]);

  if (!uri) return null;
  return (
    <PressableButton accessibilityLabel="Rewards" onPress={openRewards}>
      <EkAutoScaledImage source={{ uri }} height={40} />
    </PressableButton>
  );
}

function useOpenRewards() {
  const navigation = useRootNavigation();
  return () => navigation.navigate(ERootScreens.KrsModal);
}
