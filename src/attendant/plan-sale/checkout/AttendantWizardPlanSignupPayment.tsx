import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { useMemberPriceAttendantApp } from '@/attendant/plan-sale/useMemberPriceAttendantApp';
import { useTieredPriceInfoAttendantApp } from '@/attendant/plan-sale/useTieredPriceInfoAttendantApp';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { EkLoadingScreen } from '@/core';
import { useCaptureCard } from '@/features/card-reader/useCaptureCard';
import { PaymentScreen, type PaymentScreenProps } from '@/features/plans/checkout/PaymentScreen';
import type { PlanCompletion } from '@/features/plans/completion/PlanCompletion';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';

interface PlanSignupPaymentProps extends Pick<PaymentScreenProps, 'billingCycleAnchor' | 'isMigrationPayment'> {
  completion: PlanCompletion;
}

/** The last look at a plan that renews itself, for the customer at the lane. */
export function AttendantWizardPlanSignupPayment({ completion, ...payment }: PlanSignupPaymentProps) {
  const { impersonatedUserZudContext: customer, isError, refreshUserAccountContext } = useUserContextAttendantApp();
  const { served } = useServed();
  const { vehicleId } = useVehicleContextAttendantApp();
  const { selectedSubscription } = useAccountDataNullableAttendantApp();
  const { memberPrice } = useMemberPriceAttendantApp();
  const { selectedPrice } = usePlanSignup();
  const { customerInfo } = useAttendantWizardContext();
  const { maybeAcceptedOffer } = useTunnelSessionsContext();
  const priceInfo = useTieredPriceInfoAttendantApp(selectedPrice);
  const addCardAction = useCaptureCard();
  const openInWizard = useOpenInWizard();

  if (!customer) {
    if (served.customer && !isError) return <EkLoadingScreen />;
    return (
      <SomethingWentWrongScreen
        customText="No user found. Please start over and try again."
        retry={served.customer && refreshUserAccountContext}
      />
    );
  }
  return (
    <PaymentScreen
      {...payment}
      currentUser={customer.mobileUser}
      accountContext={customer.accountContext}
      existingSubscriptionData={
        selectedSubscription && memberPrice
          ? { subscription: selectedSubscription, currentPrice: memberPrice }
          : undefined
      }
      vehicleId={vehicleId}
      tunnelSessionId={served.sessionId}
      initialZipCode={customerInfo.zipCode}
      initialPromoCodeOverride={maybeAcceptedOffer?.promo_code}
      priceInfo={priceInfo}
      processPaymentAction={completion.completePaymentScreenStep}
      goToUpdateCard={() => openInWizard(EAttendantWizardScreens.ManagePaymentMethods)}
      addCardAction={addCardAction}
    />
  );
}
