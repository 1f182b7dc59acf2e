import { useModal, useToRef } from '@/core';
import { useRemoveVehicleCustomerApp } from '@/customer/garage/actions/useRemoveVehicleCustomerApp';
import { useMigrationGlobalContextCustomerApp } from '@/customer/garage/migration/MigrationGlobalContextCustomerApp';
import { EMigrationScreens } from '@/customer/routes/EMigrationScreens';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useGarageContext } from '@/features/garage/GarageContext';
import { usePlanVehicles } from './vehicle/PlanVehiclesContext';

/** Ends the migration, and lets whoever was held up by it into the app. */
export function useCloseMigrationWizard() {
  const navigation = useRootNavigation();
  const { confirm } = useModal();
  const { migrationGuardComplete, setMigrationGuardComplete } = useMigrationGlobalContextCustomerApp();
  const removeLeftBehind = useRemoveLeftBehind();

  /** A vehicle without any details, which stands for one that was skipped, may stay. */
  const handleCloseWizard = async (keepSkippedVehicle = false) => {
    const { routes, index } = navigation.getState();
    await removeLeftBehind(routes[index]?.name, keepSkippedVehicle).catch(() => {
      // Reported by the request. Nobody is kept in here by a vehicle that stays in their garage.
    });

    if (migrationGuardComplete) navigation.navigate(ERootScreens.Root, { screen: 'Home' });
    else setMigrationGuardComplete(true);
  };

  // The garage may be loading when the question comes, and be there when it is answered.
  const latestClose = useToRef(handleCloseWizard);

  return {
    handleCloseWizard,
    confirmClose: () =>
      confirm({
        headerText: 'Exit Wizard?',
        message: 'Please confirm that you would like to cancel this migration and exit the wizard.',
        onConfirm: () => latestClose.current(),
      }),
  };
}

/** Takes the vehicle out of the garage again that was only added for a plan. */
function useRemoveLeftBehind() {
  const { selectedVehicle } = useGarageContext();
  const { removeSelectedVehicleInStorage, removeSkippedVehicleInStorage } = useRemoveVehicleCustomerApp();
  const { planVehicles } = usePlanVehicles();
  const isAdded = Object.values(planVehicles).some(vehicle => vehicle?.addedId === selectedVehicle?.id);

  return async (screen: string | undefined, keepSkippedVehicle: boolean) => {
    if (!selectedVehicle || !isAdded) return;
    if (screen !== EMigrationScreens.ConfirmPayment) {
      if (!keepSkippedVehicle) await removeSkippedVehicleInStorage();
    } else if (!selectedVehicle.accountVehicle.subscription) {
      await removeSelectedVehicleInStorage();
    }
  };
}
