import { useState } from 'react';
import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { calculateHasJoined, EAppIdId } from '@/common';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { PrepaidSubscriptionCheckout } from '@/features/plans/wizard-tabs/PrepaidSubscriptionCheckout';
import { isRecurring } from '@/features/products/keepPrices';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { AttendantWizardPlanSignupPayment } from './checkout/AttendantWizardPlanSignupPayment';
import { useCompletePlanSignupWithAttendantWizard } from './completion/useCompletePlanSignupWithAttendantWizard';
import { useCompletePrepaidSubscriptionWithAttendantWizard } from './completion/useCompletePrepaidSubscriptionWithAttendantWizard';
import { forPlanBuyer } from './forPlanBuyer';

/** The customer at the lane pays for their plan: its first month or so, or a whole term at once. */
export const AttendantWizardPlanCheckoutScreen = forPlanBuyer(PlanCheckout);

function PlanCheckout() {
  const { selectedPrice } = usePlanSignup();
  return !selectedPrice || isRecurring(selectedPrice) ? (
    <AttendantWizardRegularPlanCheckoutScreen />
  ) : (
    <AttendantWizardPrepaidPlanCheckoutScreen />
  );
}

function AttendantWizardRegularPlanCheckoutScreen() {
  const { impersonatedUserZudContext } = useUserContextAttendantApp();
  const completion = useCompletePlanSignupWithAttendantWizard(impersonatedUserZudContext?.mobileUser);
  const hasPlan = useHasPlan();
  if (hasPlan) {
    return (
      <SomethingWentWrongScreen customText="The customer has this plan already. Please go back and choose another one." />
    );
  }
  return <AttendantWizardPlanSignupPayment completion={completion} />;
}

/** Before anything is bought here: the plan is the customer's own afterwards, too. */
function useHasPlan() {
  const { selectedPrice } = usePlanSignup();
  const { selectedSubscription, memberPriceId } = useAccountDataNullableAttendantApp();
  const [hasPlan] = useState(calculateHasJoined(selectedSubscription) && memberPriceId === selectedPrice?.id);
  return hasPlan;
}

function AttendantWizardPrepaidPlanCheckoutScreen() {
  const { impersonatedUserZudContext } = useUserContextAttendantApp();
  const { account } = useAccountDataNullableAttendantApp();
  const { vehicleId } = useVehicleContextAttendantApp();
  const { customerInfo } = useAttendantWizardContext();
  const completion = useCompletePrepaidSubscriptionWithAttendantWizard();
  const openInWizard = useOpenInWizard();

  return (
    <PrepaidSubscriptionCheckout
      buyer={{
        user: impersonatedUserZudContext?.mobileUser,
        zipCode: customerInfo.zipCode,
        accountId: account?.external_id__c,
        appId: EAppIdId.ATTENDANT_MODE,
        vehicleId,
      }}
      completion={completion}
      goToUpdateCard={() => openInWizard(EAttendantWizardScreens.ManagePaymentMethods)}
    />
  );
}
