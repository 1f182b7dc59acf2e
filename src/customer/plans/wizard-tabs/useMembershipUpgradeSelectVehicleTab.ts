import { useFetchDataWithDependencies } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useHasManageGaragePermissionsCustomerApp } from '@/customer/garage/useHasManageGaragePermissionsCustomerApp';
import { usePressVehicle } from '@/customer/garage/usePressVehicle';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useEligibleVehiclesForDeal } from '@/features/plans/wizard-tabs/useEligibleVehiclesForDeal';
import { useWizardContext } from '@/ui';

/** The vehicles of the selected account that may take the deal. */
export function useMembershipUpgradeSelectVehicleTab(dealId: string) {
  const { loadingContext } = useAccountsContext();
  const { accountVehicles } = useAccountData();
  const { fetchGarageVehicles, selectedVehicle } = useGarageContext();
  const { goForwardAndComplete } = useWizardContext();
  const { eligibleVehicleIds, loading, error } = useEligibleVehiclesForDeal(dealId);

  const garage = useFetchDataWithDependencies(
    () =>
      eligibleVehicleIds &&
      fetchGarageVehicles(accountVehicles.filter(({ vehicleId }) => eligibleVehicleIds.includes(vehicleId))),
    [eligibleVehicleIds, accountVehicles],
  );

  return {
    garageVehicles: garage.data ?? [],
    isLoading: loading || garage.loading || loadingContext,
    error,
    loadingContext,
    selectedVehicleId: selectedVehicle?.id,
    handleVehiclePress: usePressVehicle({ onSelectCustom: goForwardAndComplete }),
    allowManageGarage: useHasManageGaragePermissionsCustomerApp(),
  };
}
