import { type RouteProp, useRoute } from '@react-navigation/native';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import type { GarageParamList } from '@/customer/routes/GarageParamList';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import type { EGarageScreens } from '@/features/garage/EGarageScreens';
import { useSiteSellsPlans } from '@/features/locations/useSiteSellsPlans';
import { useSellsPlans } from '@/features/products/useSellsPlans';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import { useAddVehicleOrMigrate } from './useAddVehicleOrMigrate';
import { VehicleFormContainerCustomerApp } from './VehicleFormContainerCustomerApp';

/** A new vehicle, and from there a plan for it where each vehicle has its own, and plans are sold. */
export function GarageAddScreenCustomerApp() {
  const { params } = useRoute<RouteProp<GarageParamList, EGarageScreens.AddVehicle>>();
  const { goToPlanSignupOnComplete = true, disableAccountDropdown = false } = params ?? {};
  const { isChargePerVehicleMulti } = useAccountData();
  const siteSellsPlans = useSiteSellsPlans();
  const hasPlans = useSellsPlans();
  const addVehicleOrMigrate = useAddVehicleOrMigrate();
  const navigation = useRootNavigation();

  const submit = async (values: VehicleFormValues) => {
    const isAdded = await addVehicleOrMigrate(values);
    // Whoever has left meanwhile finds the vehicle in the garage.
    if (!isAdded || !navigation.isFocused()) return;

    navigation.goBack();
    if (isChargePerVehicleMulti && siteSellsPlans && hasPlans && goToPlanSignupOnComplete) {
      navigation.navigate(ERootScreens.PlanRoot, {
        screen: 'Plan Sign Up',
        params: { allowSkip: true, skipVehicleSelection: true },
      });
    }
  };

  return (
    <VehicleFormContainerCustomerApp
      submitText="Add"
      onSubmit={submit}
      disableAccountDropdown={disableAccountDropdown}
    />
  );
}
