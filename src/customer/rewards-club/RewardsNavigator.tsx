import { useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { EConfigurableText } from '@/common';
import { useConfigurableText, useZudTheme } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { getMenuScreenOptions } from '@/ui';
import { RewardsInitialScreen } from './RewardsInitialScreen';

/** The rewards club: in a tab, and over the tabs, where its header is the way out. */
export function RewardsNavigator() {
  const theme = useZudTheme();
  const title = useConfigurableText()(EConfigurableText.KrsModalHeaderText, 'Rewards', 'mayBeEmpty');
  const headerShown = useRoute().name === ERootScreens.RewardsRoot;

  return (
    <Stack.Navigator screenOptions={{ ...getMenuScreenOptions(ERootScreens.RewardsRoot, theme), title, headerShown }}>
      <Stack.Screen name="Initial" component={RewardsInitialScreen} />
    </Stack.Navigator>
  );
}

const Stack = createNativeStackNavigator<{ Initial: undefined }>();
