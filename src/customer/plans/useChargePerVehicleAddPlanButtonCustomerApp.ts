import { calculateIsActiveSubscription } from '@/common';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useGarageContext } from '@/features/garage/GarageContext';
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
