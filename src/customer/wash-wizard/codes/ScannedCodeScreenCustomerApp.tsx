import { RewardsCardButton } from '@/customer/rewards-club/RewardsCardButton';
import { useUserContext } from '@/customer/user/UserContext';
import { useHasFreeWashesCustomerApp } from '@/customer/wash-wizard/useHasFreeWashesCustomerApp';
import { useRetailWashCheckoutWashWizard } from '@/customer/wash-wizard/useRetailWashCheckoutWashWizard';
import { ButtonDisplayControl } from '@/features/wash-codes/buttons/ButtonDisplayControl';
import { ScannedCodeCodeScreenGlobal } from '@/features/wash-codes/code-screen/ScannedCodeCodeScreenGlobal';
import { goToReverseScan } from './goToReverseScan';
import { useWashCompleteCustomerApp } from './useWashCompleteCustomerApp';

export function ScannedCodeScreenCustomerApp() {
  const { currentMobileUser } = useUserContext();
  const { hasFreeBonusWash } = useHasFreeWashesCustomerApp();
  const { initiateCheckout, initiatingCheckout } = useRetailWashCheckoutWashWizard();
  const { onWashCompleted, handleNavOnClose, loading } = useWashCompleteCustomerApp();

  return (
    <ScannedCodeCodeScreenGlobal
      onWashCompleted={onWashCompleted}
      onWashNavModalClosed={handleNavOnClose}
      popupLoading={loading}
      currentMobileUser={currentMobileUser}
      hasFreeBonusWash={hasFreeBonusWash}
      initiateCheckout={initiateCheckout}
      initiatingCheckout={initiatingCheckout}
      goToReverseScanScreen={goToReverseScan}
      buttons={<ButtonDisplayControl rewardsCardButton={<RewardsCardButton />} />}
    />
  );
}
