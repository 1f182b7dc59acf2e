import { useRetailWashCheckoutWashWizard } from '@/customer/wash-wizard/useRetailWashCheckoutWashWizard';
import { useGarageContext } from '@/features/garage/GarageContext';
import { EdgeDeviceVacuumScanCodeScreenGlobal } from '@/features/wash-codes/vacuums/EdgeDeviceVacuumScanCodeScreenGlobal';
import { goToReverseScan } from './goToReverseScan';
import { useWashCompleteCustomerApp } from './useWashCompleteCustomerApp';

export function EdgeDeviceVacuumScanCodeScreenCustomerApp() {
  const { initiateCheckout, initiatingCheckout } = useRetailWashCheckoutWashWizard();
  const { onWashCompleted, loading } = useWashCompleteCustomerApp();
  const { selectedVehicle } = useGarageContext();

  return (
    <EdgeDeviceVacuumScanCodeScreenGlobal
      initiateCheckout={initiateCheckout}
      initiatingCheckout={initiatingCheckout}
      onWashCompleted={onWashCompleted}
      popupLoading={loading}
      selectedVehicle={selectedVehicle}
      goToReverseScanScreen={goToReverseScan}
    />
  );
}
