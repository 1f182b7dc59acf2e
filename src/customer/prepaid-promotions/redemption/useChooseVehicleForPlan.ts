import { EFilterMode } from '@/features/navigation/EFilterMode';
import { EGarageScreens } from '@/features/navigation/EGarageScreens';
import { ERootScreens } from '@/features/navigation/ERootScreens';
import { ESelectMode } from '@/features/navigation/ESelectMode';
import type { GarageHomeParams } from '@/features/navigation/GarageParamList';
import { useRootNavigation } from '@/features/navigation/useRootNavigation';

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
