import { type RouteProp, useRoute } from '@react-navigation/native';
import type { EWashWizardRouteNames } from '@/customer/routes/EWashWizardRouteNames';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import type { WashWizardParamList } from '@/customer/routes/WashWizardParamList';
import { KioskCodeScannerGlobal } from '@/features/wash-codes/reverse-scan/KioskCodeScannerGlobal';
import { useWashCompleteCustomerApp } from './useWashCompleteCustomerApp';

export function KioskCodeScannerCustomerApp() {
  const { code } = useRoute<RouteProp<WashWizardParamList, EWashWizardRouteNames.KioskCodeScannerScreen>>().params;
  const { handleNavOnClose } = useWashCompleteCustomerApp();
  const navigation = useRootNavigation();

  return <KioskCodeScannerGlobal code={code} handleGoBack={navigation.goBack} handleNavOnClose={handleNavOnClose} />;
}
