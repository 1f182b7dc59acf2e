import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { useAddVehicleActionsTryLinkSessionAttendantWizard } from '@/attendant/sessions/vehicles/useAddVehicleActionsTryLinkSessionAttendantWizard';
import { EAddVehicleOnSignupApproach } from '@/common';
import { useBrandingContext, useLoadingModal } from '@/core';

const { AddVehicle, PlanCheckout, PlanSignupCreateCustomer } = EAttendantWizardScreens;

/** Goes on once plan and price are chosen: to whatever is still missing, else to the checkout. */
export function useCompleteSelectPlanNav() {
  const { impersonatedUserZudContext, isGuest } = useUserContextAttendantApp();
  const { currentVehicle } = useVehicleContextAttendantApp();
  const { info, attendantModeConfiguration } = useBrandingContext();
  const { addVehicle, loading } = useAddVehicleActionsTryLinkSessionAttendantWizard();
  const openInWizard = useOpenInWizard();
  useLoadingModal(loading, 'Creating Vehicle');

  const asksForVehicle =
    attendantModeConfiguration?.add_vehicle_on_signup_approach !== EAddVehicleOnSignupApproach.Skip ||
    info?.allow_memberships_for_vehicles_without_license_plates;

  return async () => {
    if (!impersonatedUserZudContext || isGuest) openInWizard(PlanSignupCreateCustomer);
    else if (currentVehicle) openInWizard(PlanCheckout);
    else if (asksForVehicle) openInWizard(AddVehicle);
    else if (!loading) await addVehicle(undefined, () => openInWizard(PlanCheckout));
  };
}
