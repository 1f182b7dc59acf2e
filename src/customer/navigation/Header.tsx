import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TEST_IDS, useZudTheme } from '@/core';
import { useDrawBehindStatusBar } from '@/ui';

/** Lies above the tabs, below the device's status bar. The home screen may want to draw there itself. */
export function Header({ focusedTab }: { focusedTab?: string }) {
  const { colors, homeOverlay } = useZudTheme();
  const { top } = useSafeAreaInsets();
  const isInFront = useIsFocused();
  const isHome = focusedTab === 'Home';
  const isTransparent = isHome && Boolean(homeOverlay?.hideDeviceStatusBar);
  useDrawBehindStatusBar(isInFront && isTransparent);

  return (
    <View
      testID={TEST_IDS.UseGetBottomTabOptions_View_Header}
      style={isTransparent ? { height: 0 } : { height: top, backgroundColor: colors.primary }}
    >
      {isInFront && isHome && homeOverlay?.statusBarFontColor && <StatusBar style={homeOverlay.statusBarFontColor} />}
    </View>
  );
}
