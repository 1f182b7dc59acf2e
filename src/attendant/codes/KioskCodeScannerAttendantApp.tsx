import { type RouteProp, useRoute } from '@react-navigation/native';
import type { AttendantWizardParamList } from '@/attendant/routes/AttendantWizardParamList';
import type { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { KioskCodeScannerGlobal } from '@/features/wash-codes/reverse-scan/KioskCodeScannerGlobal';
import { useWashCompleteAttendantApp } from './useWashCompleteAttendantApp';

export function KioskCodeScannerAttendantApp() {
  const { code } =
    useRoute<RouteProp<AttendantWizardParamList, EAttendantWizardScreens.KioskCodeScannerScreen>>().params;
  const { handleNavOnClose } = useWashCompleteAttendantApp();
  const navigation = useAttendantWizardNavigation();

  return <KioskCodeScannerGlobal code={code} handleGoBack={navigation.goBack} handleNavOnClose={handleNavOnClose} />;
}
