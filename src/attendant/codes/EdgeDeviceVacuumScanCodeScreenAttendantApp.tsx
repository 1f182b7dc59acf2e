import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { useRetailWashCheckoutAttendant } from '@/attendant/wash-sale/checkout/useRetailWashCheckoutAttendant';
import { EdgeDeviceVacuumScanCodeScreenGlobal } from '@/features/wash-codes/vacuums/EdgeDeviceVacuumScanCodeScreenGlobal';
import { useGoToReverseScan } from './useGoToReverseScan';
import { useWashCompleteAttendantApp } from './useWashCompleteAttendantApp';

export function EdgeDeviceVacuumScanCodeScreenAttendantApp() {
  const { initiateCheckout, initiatingCheckout } = useRetailWashCheckoutAttendant();
  const { onWashCompleted, loading } = useWashCompleteAttendantApp();
  const { currentGarageVehicle } = useVehicleContextAttendantApp();

  return (
    <EdgeDeviceVacuumScanCodeScreenGlobal
      initiateCheckout={initiateCheckout}
      initiatingCheckout={initiatingCheckout}
      onWashCompleted={onWashCompleted}
      popupLoading={loading}
      selectedVehicle={currentGarageVehicle}
      goToReverseScanScreen={useGoToReverseScan()}
    />
  );
}
