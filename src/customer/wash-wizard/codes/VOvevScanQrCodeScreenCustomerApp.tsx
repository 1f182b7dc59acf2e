import { EWashWizardRouteNames } from '@/features/navigation/EWashWizardRouteNames';
import { useWashNavigation } from '@/features/navigation/stackNavigations';
import { VOvevScanQRCodeScreen } from '@/features/wash-codes/gates/VOvevScanQRCodeScreen';
import { resetToOnly } from '@/ui';

export function VOvevScanQrCodeScreenCustomerApp() {
  const navigation = useWashNavigation();
  // A gate takes a code once: there is nothing to go back to.
  return (
    <VOvevScanQRCodeScreen
      onComplete={outcome => navigation.dispatch(resetToOnly(EWashWizardRouteNames.GeneratedCode, { ...outcome }))}
    />
  );
}
