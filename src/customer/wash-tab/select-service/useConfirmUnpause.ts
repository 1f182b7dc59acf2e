import { use } from 'react';
import { useModal } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountUserManager } from '@/customer/memberships/AccountUserManagerContext';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { AccountVehicleManagerContext } from '@/features/garage/AccountVehicleManagerContext';
import { useGarageContext } from '@/features/garage/GarageContext';

/** Gives the question whether the paused plan shall go on. */
export function useConfirmUnpause() {
  const { confirm, showError } = useModal();
  const { isChargePerVehicleMulti, isChargePerVehicleSingle } = useAccountData();
  const { selectedVehicle } = useGarageContext();
  const { refreshWizard } = useGetWashContext();
  const { unpauseSubscription } = useAccountUserManager();
  const { unpauseVehicleSubscription } = use(AccountVehicleManagerContext);

  const unpause = async () => {
    if (isChargePerVehicleSingle) throw new Error('Unpause is not supported for charge per vehicle single');
    if (isChargePerVehicleMulti && selectedVehicle) await unpauseVehicleSubscription(selectedVehicle.id);
    else await unpauseSubscription();
  };

  return () =>
    confirm({
      headerText: 'Unpause plan?',
      message: 'Are you sure you want to unpause this plan?',
      async onConfirm() {
        // The request has reported it.
        await unpause().catch(() => showError('We could not unpause your plan. Please try again.'));
        // Which washes are free depends on the plan.
        refreshWizard();
      },
    });
}
