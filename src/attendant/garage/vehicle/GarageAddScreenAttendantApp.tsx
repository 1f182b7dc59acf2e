import { type RouteProp, useRoute } from '@react-navigation/native';
import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useStillServed } from '@/attendant/acting-for/useStillServed';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import type { GarageParamList } from '@/attendant/routes/GarageParamList';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { usePlanRefusal } from '@/attendant/sessions/plan-offers/usePlanRefusal';
import { useAddVehicleActionsTryLinkSessionAttendantWizard } from '@/attendant/sessions/vehicles/useAddVehicleActionsTryLinkSessionAttendantWizard';
import { useFindLegacyMemberOnLicensePlateSubmitAttendantApp } from '@/attendant/vehicle-entry/useFindLegacyMemberOnLicensePlateSubmitAttendantApp';
import type { EGarageScreens } from '@/features/garage/EGarageScreens';
import { useSellsPlans } from '@/features/products/useSellsPlans';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import { VehicleFormContainerAttendantApp } from './VehicleFormContainerAttendantApp';

/** A new vehicle of the customer, and from there a plan for it where each vehicle has its own, and plans are sold. */
export function GarageAddScreenAttendantApp() {
  const { params } = useRoute<RouteProp<GarageParamList, EGarageScreens.AddVehicle>>();
  const { isChargePerVehicleMulti } = useAccountDataNullableAttendantApp();
  const { searchLegacyMembersOnLicensePlateSubmit } = useFindLegacyMemberOnLicensePlateSubmitAttendantApp();
  const { addVehicle } = useAddVehicleActionsTryLinkSessionAttendantWizard();
  const mayBuyPlan = !usePlanRefusal({ isForOtherCar: true });
  const isSold = useSellsPlans();
  const remember = useStillServed();
  const navigation = useAttendantWizardNavigation();

  const goOn = () => {
    if (!navigation.isFocused()) return;
    navigation.popToTop();
    if (isChargePerVehicleMulti && mayBuyPlan && isSold) navigation.navigate(EAttendantWizardScreens.SelectPlan);
  };

  const submit = async (values: VehicleFormValues) => {
    const isStillServed = remember();
    const hasPlan =
      mayBuyPlan && !!values.license_plate_number && (await searchLegacyMembersOnLicensePlateSubmit(values));
    if (!isStillServed() || !navigation.isFocused()) return;
    if (hasPlan) navigation.navigate(EAttendantWizardScreens.MigrateLicensePlateFound, { newVehicle: values });
    else await addVehicle(values, goOn);
  };

  return (
    <VehicleFormContainerAttendantApp
      submitText="Add"
      onSubmit={submit}
      disableAccountDropdown={params?.disableAccountDropdown}
    />
  );
}
