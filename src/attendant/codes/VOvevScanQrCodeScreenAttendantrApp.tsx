import { EAttendantWizardScreens } from '@/attendant/navigation/EAttendantWizardScreens';
import { useRestartWizard } from '@/attendant/navigation/useRestartWizard';
import { VOvevScanQRCodeScreen } from '@/features/wash-codes/gates/VOvevScanQRCodeScreen';

export function VOvevScanQrCodeScreenAttendantrApp() {
  const restartWizard = useRestartWizard();
  return <VOvevScanQRCodeScreen onComplete={outcome => restartWizard(EAttendantWizardScreens.GenerateCode, outcome)} />;
}
