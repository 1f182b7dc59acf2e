import { useRemoveVehicleAttendantApp } from '@/attendant/acting-for/useRemoveVehicleAttendantApp';
import { useAttendantAppNavigation } from '@/attendant/routes/useAttendantNavigation';
import {
  type SubscriptionCancellation,
  useAccountManagerSubscriptionEndpoints,
} from '@/features/memberships/useAccountManagerSubscriptionEndpoints';
import { useServedAccountChange } from './useServedAccountChange';

/** What staff do with a car of the customer and its membership. Failures are the caller's to show. */
export function useManageVehicleActionsAttendantApp() {
  const endpoints = useAccountManagerSubscriptionEndpoints();
  const change = useServedAccountChange();
  const { removeSelectedVehicleInStorage } = useRemoveVehicleAttendantApp();
  const navigation = useAttendantAppNavigation();

  return {
    reactivateVehicleSubscription: (modification: { vehicleIds: number[] }) =>
      change(accountId => endpoints.reactivateVehicleSubscription(accountId, modification)),
    extendVehicleSubscription: (vehicleId: number) =>
      change(accountId => endpoints.extendVehicleSubscription(accountId, vehicleId)),
    unpauseVehicleSubscription: (vehicleId: number) =>
      change(accountId => endpoints.unpauseVehicleSubscription(accountId, vehicleId)),
    pauseVehicleSubscription: (vehicleId: number, numberOfCycles: number, comment?: string) =>
      change(accountId => endpoints.pauseVehicleSubscription(accountId, vehicleId, numberOfCycles, comment)),
    removeVehicleSubscriptions: (modification: SubscriptionCancellation) =>
      change(accountId => endpoints.removeVehicleSubscriptions(accountId, modification)),

    removeSelectedVehicleInStorage,
    onRemoveVehicle: () => navigation.goBack(),
  };
}
