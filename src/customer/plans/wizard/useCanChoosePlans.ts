import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useHasManageGaragePermissionsCustomerApp } from '@/customer/garage/useHasManageGaragePermissionsCustomerApp';

/** Else `PlansOutOfReach` says why not. */
export function useCanChoosePlans() {
  const { isChargePerVehicleSingle, isChargePerVehicleMulti, hasFleetPlan } = useAccountData();
  const canManageGarage = useHasManageGaragePermissionsCustomerApp();
  return canManageGarage && !isChargePerVehicleSingle && (isChargePerVehicleMulti || !hasFleetPlan);
}
