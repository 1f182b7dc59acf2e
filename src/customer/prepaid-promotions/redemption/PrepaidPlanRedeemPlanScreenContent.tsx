import { calculateHasJoined, EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useGetVehicleMemberPillDataCustomer } from '@/customer/garage/useGetVehicleMemberPillDataCustomer';
import { useUserContext } from '@/customer/user/UserContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { PlanSignupConfirmCheckoutRouterGlobal } from '@/features/plans/signature/PlanSignupConfirmCheckoutRouterGlobal';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { getPromotionDuration } from './getPromotionDuration';
import { useBeginPrepaidPlan } from './useBeginPrepaidPlan';
import { useChooseVehicleForPlan } from './useChooseVehicleForPlan';

interface PrepaidPlanRedeemPlanScreenContentProps {
  prepaidPlanId: number;
  priceId: number;
  planName: string;
  /** In months. */
  duration: number;
}

/** The last look at a prepaid plan and its vehicle before it begins. */
export function PrepaidPlanRedeemPlanScreenContent({
  prepaidPlanId,
  priceId,
  planName,
  duration,
}: PrepaidPlanRedeemPlanScreenContentProps) {
  const { email__c } = useUserContext().currentMobileUser;
  const { selectedPrice } = usePlanSignup();
  const { selectedSubscription, isChargePerVehicleMulti } = useAccountData();
  const { selectedVehicle } = useGarageContext();
  const membershipPillData = useGetVehicleMemberPillDataCustomer(selectedVehicle);
  const chooseVehicle = useChooseVehicleForPlan();
  const durationText = getPromotionDuration(duration);
  const { beginPlan, isBeginning } = useBeginPrepaidPlan({ prepaidPlanId, planName, durationText });
  const obstacle = useObstacle();

  if (!email__c || !selectedPrice) {
    return <SomethingWentWrongScreen customText="Missing information to support signup, please contact support" />;
  }
  return (
    <PlanSignupConfirmCheckoutRouterGlobal
      durationText={durationText}
      confirmButtonText="Activate Plan"
      email={email__c}
      vehicle={selectedVehicle}
      membershipPillData={membershipPillData}
      onVehiclePress={() => chooseVehicle({ prepaidPlanId, priceId, duration })}
      submit={beginPlan}
      // The terms are accepted together with the plan.
      onAcknowledgementComplete={() => {}}
      loading={isBeginning}
      disableSubmit={calculateHasJoined(selectedSubscription) || (isChargePerVehicleMulti && !selectedVehicle?.id)}
      // The plan that has just begun is none.
      validationMessage={isBeginning ? undefined : obstacle}
    />
  );
}

/** What keeps the plan from beginning. */
function useObstacle() {
  const { selectedSubscription, isChargePerVehicleMulti } = useAccountData();
  const { selectedVehicle } = useGarageContext();
  const text = useConfigurableText();

  if (calculateHasJoined(selectedSubscription)) {
    return isChargePerVehicleMulti
      ? text(EConfigurableText.PrepaidPlanActivationNoVehiclesEligible, NO_VEHICLES_ELIGIBLE)
      : 'The prepaid plan cannot be activated because you already have an active plan.';
  }
  return isChargePerVehicleMulti && !selectedVehicle?.id ? 'You must select a vehicle to proceed' : undefined;
}

const NO_VEHICLES_ELIGIBLE =
  'The plan can only be activated on a vehicle without an active plan.  There are no eligible vehicles in this garage for which the plan can be activated.  Please add a new vehicle or select another garage to find a vehicle without an active plan.';
