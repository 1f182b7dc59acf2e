import { EAttendantAppScreen } from '@/attendant/navigation/EAttendantAppScreen';
import { EAttendantWizardScreens } from '@/attendant/navigation/EAttendantWizardScreens';
import { useAttendantAppNavigation } from '@/attendant/navigation/useAttendantNavigation';
import { VOvevScanQRCodeScreen } from '@/features/wash-codes/gates/VOvevScanQRCodeScreen';

export function VOvevScanQrCodeScreenAttendantrApp() {
  const navigation = useAttendantAppNavigation();
  return (
    <VOvevScanQRCodeScreen
      onComplete={outcome =>
        navigation.navigate(EAttendantAppScreen.AttendantWizard, {
          screen: EAttendantWizardScreens.GenerateCode,
          params: outcome,
        })
      }
    />
  );
}
