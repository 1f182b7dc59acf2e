import { type RouteProp, useRoute } from '@react-navigation/native';
import { EWashWizardRouteNames } from '@/customer/routes/EWashWizardRouteNames';
import { useWashNavigation } from '@/customer/routes/stackNavigations';
import type { WashWizardParamList } from '@/customer/routes/WashWizardParamList';
import { VOvevScanQRCodeScreen } from '@/features/wash-codes/gates/VOvevScanQRCodeScreen';
import { resetToOnly } from '@/ui';

export function VOvevScanQrCodeScreenCustomerApp() {
  const { siteId, vehicleId } =
    useRoute<RouteProp<WashWizardParamList, EWashWizardRouteNames.VOvevScanQRCode>>().params;
  const navigation = useWashNavigation();
  // A gate takes a code once: there is nothing to go back to.
  return (
    <VOvevScanQRCodeScreen
      onComplete={outcome =>
        navigation.dispatch(
          resetToOnly(EWashWizardRouteNames.GeneratedCode, { ...outcome, siteId, vehicleId, isTaken: true }),
        )
      }
    />
  );
}
