import { ERootScreens } from '@/customer/routes/ERootScreens';
import type { GarageHomeParams } from '@/customer/routes/GarageParamList';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { EFilterMode } from '@/features/garage/EFilterMode';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { ESelectMode } from '@/features/garage/ESelectMode';

/** Opens the garage, which leads on to the activation of the plan on the vehicle that is picked. */
export function useChooseVehicleForPlan() {
  const navigation = useRootNavigation();

  return (prepaidPlanData: NonNullable<GarageHomeParams['prepaidPlanData']>) =>
    navigation.navigate(ERootScreens.GarageRoot, {
      screen: EGarageScreens.Initial,
      params: {
        selectMode: ESelectMode.GoBack,
        filterMode: EFilterMode.NoSubscriptionExcludeGuest,
        allowAddVehicle: true,
        prepaidPlanData,
      },
    });
}
