import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import type { PosPlanId } from '@/features/legacy-migration/PosPlan';
import { useMigrationRouteParams } from '@/features/legacy-migration/useMigrationRouteParams';
import type { PlanCompletion } from '@/features/plans/completion/PlanCompletion';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { usePlanSignupAcknowledgment } from '@/features/plans/signature/usePlanSignupAcknowledgment';
import { isRecurring } from '@/features/products/keepPrices';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { describeAcknowledgment } from '@/features/terms/Acknowledgment';
import { AcknowledgmentScreen } from '@/features/terms/AcknowledgmentScreen';
import { useCompletePlanSignupWithAttendantWizard } from './completion/useCompletePlanSignupWithAttendantWizard';
import { useCompletePrepaidSubscriptionWithAttendantWizard } from './completion/useCompletePrepaidSubscriptionWithAttendantWizard';
import { forPlanBuyer } from './forPlanBuyer';
import { ReviewPlanAndSign } from './signature/ReviewPlanAndSign';

interface SignatureParams {
  posPlanId?: PosPlanId | null;
}

/** The customer signs for their plan, and has bought it with that. */
export const AttendantWizardSignatureScreen = forPlanBuyer(Signature);

function Signature() {
  const { posPlanId } = useMigrationRouteParams<SignatureParams>();
  const { selectedPrice } = usePlanSignup();
  return !selectedPrice || isRecurring(selectedPrice) ? (
    <AttendantWizardRegularSignatureContent posPlanId={posPlanId} />
  ) : (
    <AttendantWizardPrepaidSignatureContent posPlanId={posPlanId} />
  );
}

function AttendantWizardRegularSignatureContent({ posPlanId }: SignatureParams) {
  const { impersonatedUserZudContext } = useUserContextAttendantApp();
  const completion = useCompletePlanSignupWithAttendantWizard(impersonatedUserZudContext?.mobileUser, posPlanId);
  return <AttendantWizardSignatureContent {...completion} />;
}

function AttendantWizardPrepaidSignatureContent({ posPlanId }: SignatureParams) {
  return <AttendantWizardSignatureContent {...useCompletePrepaidSubscriptionWithAttendantWizard(posPlanId)} />;
}

function AttendantWizardSignatureContent({ completeAcknowledgementScreenStep, loading }: PlanCompletion) {
  const email = useUserContextAttendantApp().impersonatedUserZudContext?.mobileUser.email__c;
  const terms = usePlanSignupAcknowledgment(signature => completeAcknowledgementScreenStep(signature));
  const { selectedPrice, selectedProduct, acknowledgment } = terms;

  if (!selectedPrice || !selectedProduct?.name || !acknowledgment || !email) {
    return <SomethingWentWrongScreen customText="Missing information to support signup, please contact support" />;
  }
  if (terms.captureSignature) {
    return (
      <AcknowledgmentScreen
        {...describeAcknowledgment(acknowledgment)}
        accept={terms.onSignatureCaptured}
        accepting={terms.acceptingAcknowledgement}
        onCancel={terms.onSignatureCancel}
      />
    );
  }
  return (
    <ReviewPlanAndSign
      plan={selectedProduct.name}
      email={email}
      loading={loading}
      signatureUri={terms.signature}
      setCaptureSignature={terms.setCaptureSignature}
      onComplete={() => completeAcknowledgementScreenStep(terms.signature)}
    />
  );
}
