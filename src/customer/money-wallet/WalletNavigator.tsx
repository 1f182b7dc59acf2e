import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useZudTheme } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { getMenuScreenOptions } from '@/ui';
import { WalletHistoryScreen } from './WalletHistoryScreen';
import { WalletScreen } from './WalletScreen';

export function WalletNavigator() {
  const theme = useZudTheme();
  return (
    <Stack.Navigator screenOptions={getMenuScreenOptions(ERootScreens.WalletRoot, theme)}>
      <Stack.Screen name="Initial" component={WalletScreen} options={{ title: 'Wallet' }} />
      <Stack.Screen name="WalletHistory" component={WalletHistoryScreen} options={{ title: 'Wallet History' }} />
    </Stack.Navigator>
  );
}

const Stack = createNativeStackNavigator<{ Initial: undefined; WalletHistory: undefined }>();
