import { use } from 'react';
import { AccountVehicleManagerContext } from '@/features/garage/AccountVehicleManagerContext';
import type { VehicleActions } from '@/features/garage/actions/VehicleActions';
import { useRootNavigation } from '@/features/navigation/useRootNavigation';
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
