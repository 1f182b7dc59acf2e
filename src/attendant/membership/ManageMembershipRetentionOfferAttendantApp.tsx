import { useEffect, useEffectEvent } from 'react';
import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { useMemberPriceAttendantApp } from '@/attendant/plan-sale/useMemberPriceAttendantApp';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { RetentionOfferScreenGlobal } from '@/features/membership-management/retention/RetentionOfferScreenGlobal';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { ZudLoadingIndicator } from '@/ui';
import { forServedCustomer } from './forServedCustomer';
import { useManageMembershipCancelPlan } from './useManageMembershipCancelPlan';
import { useShowGarage } from './useShowGarage';

export const ManageMembershipRetentionOfferAttendantApp = forServedCustomer(RetentionOffer);

function RetentionOffer() {
  const { account, selectedSubscription } = useAccountDataNullableAttendantApp();
  const { currentGarageVehicle } = useVehicleContextAttendantApp();
  const { refreshUserAccountContext } = useUserContextAttendantApp();
  const { memberPrice, loading } = useMemberPriceAttendantApp();
  const offerCheaperPlans = useCheaperPlans();
  const cancelPlan = useManageMembershipCancelPlan();
  const showGarage = useShowGarage();
  const navigation = useAttendantWizardNavigation();

  if (!account?.external_id__c) {
    return <SomethingWentWrongScreen customText="No account is selected. Please try again." />;
  }
  if (!selectedSubscription?.id) {
    return <SomethingWentWrongScreen customText="No subscription is selected. Please try again." />;
  }
  if (loading && !memberPrice) return <ZudLoadingIndicator />;
  return (
    <RetentionOfferScreenGlobal
      accountId={account.external_id__c}
      subscriptionId={selectedSubscription.id}
      memberPriceId={memberPrice?.id}
      discountId={selectedSubscription.discount?.id}
      applyDowngrade={offerCheaperPlans}
      // Above the offer, which is answered once the pause is arranged.
      applyPause={() => navigation.push(EAttendantWizardScreens.PauseMembership)}
      onContinuePromotionCode={showGarage}
      cancelPlan={cancelPlan}
      onContinueRetentionOfferDeclined={showGarage}
      onCancelRetentionOffer={() => navigation.navigate(EAttendantWizardScreens.ManageMembership)}
      refreshAccount={refreshUserAccountContext}
      onShowSupportMenu={() => ({ showRetentionOfferScreenSupportMenu: true })}
      userCommentPlanIdentifier={
        currentGarageVehicle.accountVehicle.vehicle?.license_plate_number || account.name || 'Unknown'
      }
    />
  );
}

/** Opens the plans that cost less than the present one. With the offer, that limit ends. */
function useCheaperPlans() {
  const { memberPrice } = useMemberPriceAttendantApp();
  const { setDowngradeFromPrice } = usePlanSignup();
  const navigation = useAttendantWizardNavigation();

  const endLimit = useEffectEvent(() => setDowngradeFromPrice(null));
  useEffect(() => () => endLimit(), []);

  return () => {
    setDowngradeFromPrice(memberPrice ?? null);
    // A sale that is open below belongs to another plan.
    navigation.push(EAttendantWizardScreens.SelectPlan);
  };
}
