import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useStillServed } from '@/attendant/acting-for/useStillServed';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { useAddVehicleActionsTryLinkSessionAttendantWizard } from '@/attendant/sessions/vehicles/useAddVehicleActionsTryLinkSessionAttendantWizard';
import type { PlateValues } from '@/attendant/vehicle-entry/PlateValues';
import { EAddVehicleOnSignupApproach } from '@/common';
import { EEndpointType, useApi, useBrandingContext, useModal } from '@/core';
import type { PosPlanId } from '@/features/legacy-migration/PosPlan';
import { useMigrateStripeCustomerGlobal } from '@/features/legacy-migration/useMigrateStripeCustomerGlobal';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import { useFindCarOfPlan } from './useFindCarOfPlan';
import { useOpenPlanCheckout } from './useOpenPlanCheckout';

const { LicensePlateAndVehicle, VehicleOnly } = EAddVehicleOnSignupApproach;

/** Takes the customer's word that an earlier plan is theirs, and finds the car that it is for. */
export function useAttendantWizardMigrateConfirmThatsMe() {
  const approach = useBrandingContext().attendantModeConfiguration?.add_vehicle_on_signup_approach;
  const findCar = useFindCarOfPlan();
  const { vehicleId, isVehicleChosen, setVehicleId } = useVehicleContextAttendantApp();
  const { userPaymentMethods } = usePaymentMethodsContext();
  const migrateCustomer = useMigrateCustomerAttendantApp();
  const { post } = useApi(EEndpointType.Attendant, 'pos-migration');
  const { addVehicle, addVehicleLicensePlateOnly } = useAddVehicleActionsTryLinkSessionAttendantWizard();
  const { showError } = useModal();
  const openInWizard = useOpenInWizard();
  const openCheckout = useOpenPlanCheckout();
  const remember = useStillServed('signup');

  return async (posPlanId: PosPlanId, car: PlateValues, posPlanImportedId: number, newVehicle?: VehicleFormValues) => {
    const isStillServed = remember();
    if (!userPaymentMethods?.length) await migrateCustomer(posPlanImportedId);
    if (car.rfid_number) await post('set-rfid', { posPlanImportedId, rfid: car.rfid_number });
    if (!isStillServed()) return;

    const { license_plate_number, license_plate_state, is_temp_tag, does_not_have_license_plate } = car;
    const goOn = () => openCheckout(posPlanId, isVehicleChosen ? vehicleId : undefined);
    const { vehicle, isTaken } = findCar(car, newVehicle);

    if (vehicle) {
      setVehicleId(vehicle.vehicleId);
      goOn();
    } else if (isTaken) {
      showError(TAKEN);
    } else if (does_not_have_license_plate) {
      await addVehicle(undefined, goOn, true);
    } else if (newVehicle) {
      await addVehicle({ ...newVehicle, license_plate_number, license_plate_state, is_temp_tag }, goOn);
    } else if (license_plate_number && license_plate_state) {
      const plate = { license_plate_number, license_plate_state, is_temp_tag };
      if (approach === LicensePlateAndVehicle || approach === VehicleOnly) {
        // The car that is served has a plan already: this is about another one.
        setVehicleId(null);
        openInWizard(EAttendantWizardScreens.MigrateAddVehicle, {
          posPlanId,
          licensePlateNumber: license_plate_number,
          licensePlateState: license_plate_state,
          isTempTag: !!is_temp_tag,
        });
      } else await addVehicleLicensePlateOnly(plate, goOn);
    }
  };
}

const TAKEN = 'There is already a vehicle with an active subscription in your garage with this license plate number';

function useMigrateCustomerAttendantApp() {
  const { refreshUserAccountContext } = useUserContextAttendantApp();
  const { refreshUserPaymentInformation } = usePaymentMethodsContext();

  return useMigrateStripeCustomerGlobal(async () => {
    await refreshUserAccountContext();
    // Cards can also have come to a customer whom the payment provider knew already.
    await refreshUserPaymentInformation();
  });
}
