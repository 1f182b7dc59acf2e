import { type RouteProp, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useZudTheme } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { EWashWizardRouteNames } from '@/customer/routes/EWashWizardRouteNames';
import type { UsageHistoryParamList } from '@/customer/routes/UsageHistoryParamList';
import { goToReverseScan } from '@/customer/wash-wizard/codes/goToReverseScan';
import { openWashWizard } from '@/customer/wash-wizard/openWashWizard';
import { ReadonlyCodeScreen } from '@/features/usage-history/ReadonlyCodeScreen';
import { getMenuScreenOptions } from '@/ui';

export function UsageHistoryNavigator() {
  const theme = useZudTheme();
  return (
    <Stack.Navigator screenOptions={getMenuScreenOptions(ERootScreens.UsageHistoryRoot, theme)}>
      <Stack.Screen name="ReadonlyCode" component={ReadonlyOnlyCodeScreenCustomerApp} options={{ title: 'Code' }} />
    </Stack.Navigator>
  );
}

const Stack = createNativeStackNavigator<UsageHistoryParamList>();

export function ReadonlyOnlyCodeScreenCustomerApp() {
  const { params } = useRoute<RouteProp<UsageHistoryParamList, 'ReadonlyCode'>>();
  const { code, addOns, tipAmount } = params;
  return (
    <ReadonlyCodeScreen
      {...params}
      goToReverseScanScreen={goToReverseScan}
      goToGateScan={() =>
        openWashWizard({
          screen: EWashWizardRouteNames.VOvevScanQRCode,
          params: { code, addOns, tipAmount, isMemberWash: false, isFromHistory: true },
        })
      }
    />
  );
}
