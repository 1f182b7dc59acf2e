import { type RouteProp, useRoute } from '@react-navigation/native';
import type { AttendantWizardParamList } from '@/attendant/navigation/AttendantWizardParamList';
import type { EAttendantWizardScreens } from '@/attendant/navigation/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/navigation/useAttendantNavigation';
import { useWashCompleteAttendantApp } from '@/attendant/navigation/useWashCompleteAttendantApp';
import { KioskCodeScannerGlobal } from '@/features/wash-codes/reverse-scan/KioskCodeScannerGlobal';

export function KioskCodeScannerAttendantApp() {
  const { code } =
    useRoute<RouteProp<AttendantWizardParamList, EAttendantWizardScreens.KioskCodeScannerScreen>>().params;
  const { handleNavOnClose } = useWashCompleteAttendantApp();
  const navigation = useAttendantWizardNavigation();

  return <KioskCodeScannerGlobal code={code} handleGoBack={navigation.goBack} handleNavOnClose={handleNavOnClose} />;
}
