import { type RouteProp, useRoute } from '@react-navigation/native';
import type { AttendantAppParamList } from '@/attendant/routes/AttendantAppParamList';
import type { EAttendantAppScreen } from '@/attendant/routes/EAttendantAppScreen';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useRestartWizard } from '@/attendant/sessions/useRestartWizard';
import { VOvevScanQRCodeScreen } from '@/features/wash-codes/gates/VOvevScanQRCodeScreen';

type GateRoute = RouteProp<AttendantAppParamList, EAttendantAppScreen.VOvevScanQrCodeScreen>;

export function VOvevScanQrCodeScreenAttendantrApp() {
  const { invoice, terminalPaymentCard, isMemberWash } = useRoute<GateRoute>().params;
  const restartWizard = useRestartWizard();
  return (
    <VOvevScanQRCodeScreen
      // Whoever has paid gets their receipt beside the code.
      onComplete={outcome =>
        restartWizard(EAttendantWizardScreens.GenerateCode, { ...outcome, invoice, terminalPaymentCard, isMemberWash })
      }
    />
  );
}
