import { use } from 'react';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { AccountVehicleManagerContext } from '@/features/garage/AccountVehicleManagerContext';
import type { VehicleActions } from '@/features/garage/actions/VehicleActions';
import { useRemoveVehicleCustomerApp } from './useRemoveVehicleCustomerApp';

export function useEditVehicleActionsCustomer(): VehicleActions {
  const { reactivateVehicleSubscription, extendVehicleSubscription, unpauseVehicleSubscription } =
    use(AccountVehicleManagerContext);
  const { removeSelectedVehicleInStorage } = useRemoveVehicleCustomerApp();
  const navigation = useRootNavigation();

  return {
    reactivateVehicleSubscription,
    extendVehicleSubscription,
    unpauseVehicleSubscription,
    removeSelectedVehicleInStorage,
    onRemoveVehicle: navigation.goBack,
  };
}
