import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TEST_IDS, useBrandingContext, useUserImpersonation, useZudTheme } from '@/core';
import { useKrsContext } from '@/customer/rewards-club/KrsContext';
import { REWARDS_HEADER_HEIGHT, RewardsHeader } from '@/customer/rewards-club/RewardsHeader';
import { AttendantModeAppTopBar } from '@/customer/user/AttendantModeAppTopBar';
import { useDrawBehindStatusBar } from '@/ui';

/** Lies above the tabs, below the device's status bar. The home screen may want to draw there itself. */
export function Header({ focusedTab }: { focusedTab?: string }) {
  const { colors, homeOverlay } = useZudTheme();
  const { top } = useSafeAreaInsets();
  const isInFront = useIsFocused();
  const isHome = focusedTab === 'Home';
  const isTransparent = isHome && Boolean(homeOverlay?.hideDeviceStatusBar);
  useDrawBehindStatusBar(isInFront && isTransparent);

  const { showImpersonateBar } = useUserImpersonation();
  const hasRewards = useHasRewardsHeader(focusedTab);
  const hasBar = showImpersonateBar || hasRewards;
  const inset = isTransparent ? 0 : top;

  return (
    <View
      testID={TEST_IDS.UseGetBottomTabOptions_View_Header}
      style={{
        height: inset + (hasBar ? REWARDS_HEADER_HEIGHT : 0),
        paddingTop: inset,
        backgroundColor: isTransparent ? undefined : colors.primary,
      }}
    >
      {isInFront && isHome && homeOverlay?.statusBarFontColor && <StatusBar style={homeOverlay.statusBarFontColor} />}
      {showImpersonateBar ? <AttendantModeAppTopBar /> : hasRewards && <RewardsHeader />}
    </View>
  );
}

/** The wash and the menu keep the room for themselves. */
function useHasRewardsHeader(focusedTab?: string) {
  const { isActive } = useKrsContext();
  const { bottomTabMenuOptions } = useBrandingContext();
  const isTab = bottomTabMenuOptions.some(({ name }) => name === focusedTab);
  return isActive && isTab && focusedTab !== 'Menu' && focusedTab !== 'Wash';
}
