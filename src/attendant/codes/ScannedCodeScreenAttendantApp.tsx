import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useRetailWashCheckoutAttendant } from '@/attendant/wash-sale/checkout/useRetailWashCheckoutAttendant';
import { useHasFreeWashesAttendantApp } from '@/attendant/wash-sale/members/useHasFreeWashesAttendantApp';
import { ScannedCodeCodeScreenGlobal } from '@/features/wash-codes/code-screen/ScannedCodeCodeScreenGlobal';
import { AttendantCodeButtons } from './AttendantCodeButtons';
import { useGoToReverseScan } from './useGoToReverseScan';
import { useWashCompleteAttendantApp } from './useWashCompleteAttendantApp';

/** The code that a customer has shown to the tablet's camera. */
export function ScannedCodeScreenAttendantApp() {
  const { impersonatedUserZudContext } = useUserContextAttendantApp();
  const { hasFreeBonusWash } = useHasFreeWashesAttendantApp();
  const { initiateCheckout, initiatingCheckout } = useRetailWashCheckoutAttendant();
  const { onWashCompleted, handleNavOnClose, loading } = useWashCompleteAttendantApp(true);

  return (
    <ScannedCodeCodeScreenGlobal
      onWashCompleted={onWashCompleted}
      onWashNavModalClosed={handleNavOnClose}
      popupLoading={loading}
      currentMobileUser={impersonatedUserZudContext?.mobileUser}
      hasFreeBonusWash={hasFreeBonusWash}
      initiateCheckout={initiateCheckout}
      initiatingCheckout={initiatingCheckout}
      goToReverseScanScreen={useGoToReverseScan()}
      buttons={<AttendantCodeButtons />}
    />
  );
}
