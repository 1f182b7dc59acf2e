import { useGetVehicleMemberPillDataCustomer } from '@/customer/garage/useGetVehicleMemberPillDataCustomer';
import { useUserContext } from '@/customer/user/UserContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import type { PlanCompletion } from '@/features/plans/completion/PlanCompletion';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { PlanSignupConfirmCheckoutRouterGlobal } from '@/features/plans/signature/PlanSignupConfirmCheckoutRouterGlobal';
import { isRecurring } from '@/features/products/keepPrices';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { useCompletePlanSignupWithPlanWizard } from './useCompletePlanSignupWithPlanWizard';
import { useCompletePrepaidSubscriptionWithPlanWizard } from './useCompletePrepaidSubscriptionWithPlanWizard';

interface PlanSignupAcknowledgmentProps {
  handleSkip?: () => void;
  acceptTermsText?: string;
}

/** The terms of the plans: whoever accepts them here has bought the plan. */
export function PlanSignupAcknowledgment(props: PlanSignupAcknowledgmentProps) {
  const { selectedPrice } = usePlanSignup();
  const isPrepaid = !!selectedPrice && !isRecurring(selectedPrice);
  return isPrepaid ? (
    <PlanSignupAcknowledgmentPrepaidContent {...props} />
  ) : (
    <PlanSignupAcknowledgmentRegularContent {...props} />
  );
}

function PlanSignupAcknowledgmentRegularContent({ handleSkip, acceptTermsText }: PlanSignupAcknowledgmentProps) {
  const { currentMobileUser } = useUserContext();
  const completion = useCompletePlanSignupWithPlanWizard(currentMobileUser, handleSkip);
  return <PlanSignupAcknowledgmentContent {...completion} acceptTermsText={acceptTermsText} />;
}

function PlanSignupAcknowledgmentPrepaidContent({ handleSkip, acceptTermsText }: PlanSignupAcknowledgmentProps) {
  const completion = useCompletePrepaidSubscriptionWithPlanWizard(handleSkip);
  return <PlanSignupAcknowledgmentContent {...completion} acceptTermsText={acceptTermsText} />;
}

interface PlanSignupAcknowledgmentContentProps
  extends Pick<PlanCompletion, 'completeAcknowledgementScreenStep' | 'loading'> {
  acceptTermsText?: string;
}

function PlanSignupAcknowledgmentContent({
  completeAcknowledgementScreenStep,
  loading,
  acceptTermsText,
}: PlanSignupAcknowledgmentContentProps) {
  const { email__c } = useUserContext().currentMobileUser;
  const { acknowledgment } = usePlanSignup().planAcknowledgmentData;
  const { selectedVehicle } = useGarageContext();
  const membershipPillData = useGetVehicleMemberPillDataCustomer(selectedVehicle);
  const complete = (signature?: string) => completeAcknowledgementScreenStep(signature);

  if (!email__c || !acknowledgment) {
    return <SomethingWentWrongScreen customText="Missing information to support signup, please contact support" />;
  }
  return (
    <PlanSignupConfirmCheckoutRouterGlobal
      submit={complete}
      onAcknowledgementComplete={complete}
      loading={loading}
      disableSubmit={loading}
      email={email__c}
      vehicle={selectedVehicle}
      membershipPillData={membershipPillData}
      confirmButtonText="Confirm & Start Wash"
      acceptTermsText={acceptTermsText}
    />
  );
}
