import { type RouteProp, useRoute } from '@react-navigation/native';
import type { EWashWizardRouteNames } from '@/features/navigation/EWashWizardRouteNames';
import { useRootNavigation } from '@/features/navigation/useRootNavigation';
import type { WashWizardParamList } from '@/features/navigation/WashWizardParamList';
import { KioskCodeScannerGlobal } from '@/features/wash-codes/reverse-scan/KioskCodeScannerGlobal';
import { useWashCompleteCustomerApp } from './useWashCompleteCustomerApp';

export function KioskCodeScannerCustomerApp() {
  const { code } = useRoute<RouteProp<WashWizardParamList, EWashWizardRouteNames.KioskCodeScannerScreen>>().params;
  const { handleNavOnClose } = useWashCompleteCustomerApp();
  const navigation = useRootNavigation();

  return <KioskCodeScannerGlobal code={code} handleGoBack={navigation.goBack} handleNavOnClose={handleNavOnClose} />;
}
