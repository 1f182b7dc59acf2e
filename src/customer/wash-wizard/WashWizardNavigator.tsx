import { useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useImpersonationModeHelpers, useZudTheme } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { EWashWizardRouteNames } from '@/customer/routes/EWashWizardRouteNames';
import type { WashWizardParamList } from '@/customer/routes/WashWizardParamList';
import { useLocationContext } from '@/features/locations/LocationContext';
import { openedScreen } from '@/features/support/ScreenBoundary';
import { getMenuScreenOptions, StatusBarPlaceholder } from '@/ui';
import { EdgeDeviceVacuumScanCodeScreenCustomerApp } from './codes/EdgeDeviceVacuumScanCodeScreenCustomerApp';
import { KioskCodeScannerCustomerApp } from './codes/KioskCodeScannerCustomerApp';
import { ScannedCodeScreenCustomerApp } from './codes/ScannedCodeScreenCustomerApp';
import { VOvevScanQrCodeScreenCustomerApp } from './codes/VOvevScanQrCodeScreenCustomerApp';
import { WashWizardCodeScreen } from './codes/WashWizardCodeScreen';
import { MemberWashCodeNotAllowedScreen } from './endings/MemberWashCodeNotAllowedScreen';
import { RwThankYouForPurchase } from './endings/RwThankYouForPurchase';
import { CloseCodeIcon } from './headers/CloseCodeIcon';
import { CloseVOvevIcon } from './headers/CloseVOvevIcon';
import { EdgeVacuumClose } from './headers/EdgeVacuumClose';
import { WizardHeaderIcon } from './headers/WizardHeaderIcon';
import { WizardHeaderLeft } from './headers/WizardHeaderLeft';
import { WizardHeaderRightClose } from './headers/WizardHeaderRightClose';
import { PayPerWashScreen } from './PayPerWashScreen';
import { SelectDetailAddOnsScreen, SelectDetailWashTypeScreen } from './steps/detailSteps';
import { HaveAttachmentsScreen } from './steps/HaveAttachmentsScreen';
import { SelectInteriorAddOnsScreen, SelectInteriorWashTypeScreen } from './steps/interiorSteps';
import { SelectAddOnsScreen } from './steps/SelectAddOnsScreen';
import { SelectWashCategoryScreen } from './steps/SelectWashCategoryScreen';
import { SelectWashTypeScreenRouter } from './steps/SelectWashTypeScreenRouter';

const Routes = EWashWizardRouteNames;

/** All between the choice of a wash and its code. It lies over the tabs. */
export function WashWizardNavigator() {
  const theme = useZudTheme();
  const { isGuestMode } = useImpersonationModeHelpers();
  const { currentLocation } = useLocationContext();

  const step = (title: string): NativeStackNavigationOptions => ({
    title,
    // Staff see from it that they serve a guest.
    headerStyle: { backgroundColor: isGuestMode ? theme.colors.accent : theme.colors.primary },
    headerRight: () => <WizardHeaderRightClose />,
  });
  const firstStep = (title: string) => ({ ...step(title), ...WITHOUT_BACK, headerLeft: () => <WizardHeaderLeft /> });
  const code: NativeStackNavigationOptions = {
    title: 'Wash Code',
    // The code keeps clear of the status bar all the same.
    ...(currentLocation?.hide_header_wash_redemption_screen && {
      header: () => <StatusBarPlaceholder style={{ backgroundColor: theme.colors.primary }} />,
    }),
    gestureEnabled: false,
    ...WITHOUT_BACK,
  };

  return (
    <Stack.Navigator
      initialRouteName={Routes.SelectWashCategory}
      screenOptions={getMenuScreenOptions(ERootScreens.WashWizard, theme)}
      screenLayout={openedScreen}
    >
      <Stack.Screen
        name={Routes.SelectWashCategory}
        component={SelectWashCategoryScreen}
        options={firstStep('Select a wash type')}
      />
      <Stack.Screen
        name={Routes.HaveAttachments}
        component={HaveAttachmentsScreen}
        options={step('Safety Questions')}
      />
      <Stack.Screen
        name={Routes.SelectWashType}
        component={SelectWashTypeScreenRouter}
        options={step('Wash Selection')}
      />
      <Stack.Screen name={Routes.SelectAddOns} component={SelectAddOnsScreen} options={step('Select Add-Ons')} />
      <Stack.Screen
        name={Routes.SelectInteriorWashType}
        component={SelectInteriorWashTypeScreen}
        options={step('Select Interior Wash')}
      />
      <Stack.Screen
        name={Routes.SelectInteriorAddOns}
        component={SelectInteriorAddOnsScreen}
        options={step('Select Interior Add-Ons')}
      />
      <Stack.Screen
        name={Routes.SelectDetailWashType}
        component={SelectDetailWashTypeScreen}
        options={step('Select Detail Wash')}
      />
      <Stack.Screen
        name={Routes.SelectDetailAddOns}
        component={SelectDetailAddOnsScreen}
        options={step('Select Detail Add-Ons')}
      />
      <Stack.Screen name={Routes.PayPerWash} component={PayPerWashScreen} options={step('Review Your Purchase')} />
      <Stack.Screen
        name={Routes.MemberWashCodeNotAllowed}
        component={MemberWashCodeNotAllowedScreen}
        options={firstStep('')}
      />
      <Stack.Screen
        name={Routes.RwThankYouForPurchase}
        component={RwThankYouForPurchase}
        options={{ title: 'Thank You For Your Purchase', headerShown: false }}
      />

      <Stack.Screen
        name={Routes.GeneratedCode}
        component={WashWizardCodeScreen}
        options={({ route }) => ({ ...code, headerRight: () => <CloseCodeIcon {...route.params} /> })}
      />
      <Stack.Screen
        name={Routes.ScannedCode}
        component={ScannedCodeScreenCustomerApp}
        options={({ route }) => ({ ...code, headerRight: () => <CloseCodeIcon {...route.params} /> })}
      />
      <Stack.Screen
        name={Routes.KioskCodeScannerScreen}
        component={KioskCodeScannerCustomerApp}
        options={{ headerShown: false }}
      />
      <Stack.Screen
        name={Routes.VOvevScanQRCode}
        component={VOvevScanQrCodeScreenCustomerApp}
        options={({ route }) => ({
          title: 'Scan Gate Code',
          ...WITHOUT_BACK,
          ...(route.params.isFromHistory && { headerLeft: () => <BackToHistory /> }),
          headerRight: () => <CloseVOvevIcon code={route.params.code} />,
        })}
      />
      <Stack.Screen
        name={Routes.EdgeDeviceVacuumScan}
        component={EdgeDeviceVacuumScanCodeScreenCustomerApp}
        options={({ route }) => ({
          title: 'Scan Vacuum Code',
          ...WITHOUT_BACK,
          headerRight: () => <EdgeVacuumClose code={route.params.code} />,
        })}
      />
    </Stack.Navigator>
  );
}

const Stack = createNativeStackNavigator<WashWizardParamList>();

function BackToHistory() {
  const navigation = useNavigation();
  return <WizardHeaderIcon name="arrow-left" accessibilityLabel="Go back" onPress={navigation.goBack} />;
}

const WITHOUT_BACK = { headerBackVisible: false, headerLeft: () => null } as const;
