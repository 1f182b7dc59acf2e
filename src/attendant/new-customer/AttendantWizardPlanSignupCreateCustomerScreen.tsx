import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { useAttendantWizardMigrateConfirmThatsMe } from '@/attendant/legacy-migration/found-plan/useAttendantWizardMigrateConfirmThatsMe';
import { forPlanBuyer } from '@/attendant/plan-sale/forPlanBuyer';
import type { AttendantWizardParamList } from '@/attendant/routes/AttendantWizardParamList';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { useAddVehicleActionsTryLinkSessionAttendantWizard } from '@/attendant/sessions/vehicles/useAddVehicleActionsTryLinkSessionAttendantWizard';
import { EAccountApproach, EAddVehicleOnSignupApproach, EConfigurableText } from '@/common';
import { useBrandingContext } from '@/core';
import { useMigrationRouteParams } from '@/features/legacy-migration/useMigrationRouteParams';
import { AttendantWizardCreateCustomerRouter } from './AttendantWizardCreateCustomerRouter';
import { RECEIVE_EMAIL_TEXTS, TYPED_EMAIL_TEXTS } from './CreateCustomerConfig';
import { useAttendantWizardCreateUser } from './creation/useAttendantWizardCreateUser';
import { EQuickSignUpType } from './quick-sign-up/EQuickSignUpType';
import { useQuickSignupConfig } from './quick-sign-up/useQuickSignupConfig';

type Params = NonNullable<AttendantWizardParamList[EAttendantWizardScreens.PlanSignupCreateCustomer]>;

/** Takes down who joins a plan, or brings one along from the earlier system. */
export const AttendantWizardPlanSignupCreateCustomerScreen = forPlanBuyer(PlanSignupCreateCustomer);

function PlanSignupCreateCustomer() {
  const { posPlanId } = useMigrationRouteParams<Params>();
  const goOn = useGoOnWithPlan();
  const addCar = useAddCarAtLane();
  const create = useAttendantWizardCreateUser(() => addCar(goOn), EQuickSignUpType.Member);

  const header = {
    headerKey: EConfigurableText.AmWizardMemberAccountCreateHeader,
    subheaderKey: EConfigurableText.AmWizardMemberAccountCreateSubHeader,
  };
  const quickSignUp = useQuickSignupConfig({
    ...header,
    signUpType: EQuickSignUpType.Member,
    sendTextButtonKey: EConfigurableText.AmWizardMemberAccountCreateSendTextButton,
    consentHeaderKey: EConfigurableText.AmWizardRetailAccountCreatePromotionTextOptInHeader,
    consentBodyKey: EConfigurableText.AmWizardRetailAccountCreatePromotionTextOptInBody,
    onContinue: create,
  });

  return (
    <AttendantWizardCreateCustomerRouter
      editCustomerInfo={{ ...header, buttonKey: EConfigurableText.AmWizardMemberAccountCreateSendTextButton }}
      sendText={RECEIVE_EMAIL_TEXTS}
      editEmail={{ ...TYPED_EMAIL_TEXTS, onComplete: create }}
      viewCustomerInfo={{ onContinue: () => addCar(goOn) }}
      // What the earlier system knows of the customer is gone through step by step.
      quickSignUp={
        posPlanId || !quickSignUp
          ? undefined
          : {
              ...quickSignUp,
              fieldConfig: {
                ...quickSignUp.fieldConfig,
                name: { ...quickSignUp.fieldConfig.name, isDisplayed: true },
              },
            }
      }
    />
  );
}

/** Where nobody is asked for the car, the one at the lane gets the plan. */
function useAddCarAtLane() {
  const { posPlanId, posPlanIdNumber, doesNotHaveLicensePlate } = useMigrationRouteParams<Params>();
  const { attendantModeConfiguration, info } = useBrandingContext();
  const { vehicleId } = useVehicleContextAttendantApp();
  const { addVehicle } = useAddVehicleActionsTryLinkSessionAttendantWizard();

  const isAdded =
    !posPlanId &&
    !posPlanIdNumber &&
    !vehicleId &&
    attendantModeConfiguration?.add_vehicle_on_signup_approach === EAddVehicleOnSignupApproach.Skip &&
    !info?.allow_memberships_for_vehicles_without_license_plates &&
    info?.account_standard_approach__c === EAccountApproach.ChargePerVehicleMulti;

  return (goOn: () => unknown) => (isAdded ? addVehicle(undefined, goOn, doesNotHaveLicensePlate) : goOn());
}

function useGoOnWithPlan() {
  const params = useMigrationRouteParams<Params>();
  const { posPlanId, posPlanIdNumber, licensePlateNumber, licensePlateState, doesNotHaveLicensePlate } = params;
  const { attendantModeConfiguration, info } = useBrandingContext();
  const confirmThatsMe = useAttendantWizardMigrateConfirmThatsMe();
  const openInWizard = useOpenInWizard();

  const asksForVehicle =
    attendantModeConfiguration?.add_vehicle_on_signup_approach !== EAddVehicleOnSignupApproach.Skip ||
    info?.allow_memberships_for_vehicles_without_license_plates;

  return () => {
    const hasCar = (licensePlateNumber && licensePlateState) || doesNotHaveLicensePlate;
    if (posPlanId && posPlanIdNumber && hasCar) {
      return confirmThatsMe(
        posPlanId,
        {
          license_plate_number: licensePlateNumber,
          license_plate_state: licensePlateState,
          is_temp_tag: params.isTempTag ?? false,
          does_not_have_license_plate: doesNotHaveLicensePlate ?? false,
          rfid_number: params.rfidNumber,
        },
        posPlanIdNumber,
      );
    }
    const { AddVehicle, PlanCheckout } = EAttendantWizardScreens;
    return openInWizard(asksForVehicle && !(doesNotHaveLicensePlate && posPlanId) ? AddVehicle : PlanCheckout);
  };
}
