import { use } from 'react';
import { useModal } from '@/core';
import { useAccountUserManager } from '@/customer/memberships/AccountUserManagerContext';
import { useAccountApproachCustomerApp } from '@/customer/plans/useAccountApproachCustomerApp';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { AccountVehicleManagerContext } from '@/features/garage/AccountVehicleManagerContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { changeMembership } from '@/features/memberships/changeMembership';

/** Gives the question whether the paused plan shall go on. */
export function useConfirmUnpause() {
  const { confirm, showError } = useModal();
  const executeApproach = useAccountApproachCustomerApp();
  const { selectedVehicle } = useGarageContext();
  const { refreshWizard } = useGetWashContext();
  const { unpauseSubscription } = useAccountUserManager();
  const { unpauseVehicleSubscription } = use(AccountVehicleManagerContext);

  const unpause = async () =>
    changeMembership({
      executeApproach,
      vehicleId: selectedVehicle?.id,
      ofAccount: unpauseSubscription,
      ofVehicle: unpauseVehicleSubscription,
    });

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
