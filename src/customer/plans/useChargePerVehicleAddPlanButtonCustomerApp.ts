import { calculateIsActiveSubscription } from '@/common';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { ERootScreens } from '@/features/navigation/ERootScreens';
import { useRootNavigation } from '@/features/navigation/useRootNavigation';
import { useChargePerVehicleAddPlanButtonGlobal } from '@/features/plans/membership/useChargePerVehicleAddPlanButtonGlobal';

export function useChargePerVehicleAddPlanButtonCustomerApp() {
  const { selectedVehicle } = useGarageContext();
  const navigation = useRootNavigation();

  return useChargePerVehicleAddPlanButtonGlobal({
    ...useAccountData(),
    goToSignup() {
      // The plan is for the selected vehicle, unless that has one.
      const isForVehicle =
        selectedVehicle && !calculateIsActiveSubscription(selectedVehicle.accountVehicle.subscription);
      navigation.navigate(ERootScreens.PlanRoot, {
        screen: 'Plan Sign Up',
        params: isForVehicle ? { skipVehicleSelection: true } : undefined,
      });
    },
  });
}
