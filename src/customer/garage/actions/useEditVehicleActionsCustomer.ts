import { use } from 'react';
import { useAccountUserManager } from '@/customer/memberships/AccountUserManagerContext';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { AccountVehicleManagerContext } from '@/features/garage/AccountVehicleManagerContext';
import type { VehicleActions } from '@/features/garage/actions/VehicleActions';
import { useRemoveVehicleCustomerApp } from './useRemoveVehicleCustomerApp';

export function useEditVehicleActionsCustomer(): VehicleActions {
  const { reactivateVehicleSubscription, extendVehicleSubscription, unpauseVehicleSubscription } =
    use(AccountVehicleManagerContext);
  const { reactivateSubscription, extendSubscription } = useAccountUserManager();
  const { removeSelectedVehicleInStorage } = useRemoveVehicleCustomerApp();
  const navigation = useRootNavigation();

  return {
    reactivateVehicleSubscription,
    extendVehicleSubscription,
    reactivateSubscription,
    extendSubscription,
    unpauseVehicleSubscription,
    removeSelectedVehicleInStorage,
    onRemoveVehicle: navigation.goBack,
  };
}
