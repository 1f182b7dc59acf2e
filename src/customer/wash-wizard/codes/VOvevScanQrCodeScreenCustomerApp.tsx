import { EWashWizardRouteNames } from '@/customer/routes/EWashWizardRouteNames';
import { useWashNavigation } from '@/customer/routes/stackNavigations';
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
