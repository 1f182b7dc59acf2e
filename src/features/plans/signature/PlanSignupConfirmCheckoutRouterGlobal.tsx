import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { describeAcknowledgment } from '@/features/terms/Acknowledgment';
import { AcknowledgmentScreen } from '@/features/terms/AcknowledgmentScreen';
import {
  PlanSignupCheckoutSummaryGlobal,
  type PlanSignupCheckoutSummaryProps,
} from './PlanSignupCheckoutSummaryGlobal';
import { usePlanSignupAcknowledgment } from './usePlanSignupAcknowledgment';

interface PlanSignupConfirmCheckoutRouterProps
  extends Omit<
    PlanSignupCheckoutSummaryProps,
    'signatureCardProps' | 'product' | 'acknowledgmentAccepted' | 'signatureLoading'
  > {
  /** Called when the customer has agreed to the terms, with the signature where these ask for one. */
  onAcknowledgementComplete: (signature?: string) => unknown;
  /** The name of the terms unless given. */
  acceptTermsText?: string;
}

/** The last look at a plan before it is bought, and the terms that are to be signed. */
export function PlanSignupConfirmCheckoutRouterGlobal({
  onAcknowledgementComplete,
  acceptTermsText,
  ...summary
}: PlanSignupConfirmCheckoutRouterProps) {
  const { accepted, loadingData } = usePlanSignup().planAcknowledgmentData;
  const {
    signature,
    captureSignature,
    setCaptureSignature,
    selectedPrice,
    selectedProduct,
    acknowledgment,
    acceptingAcknowledgement,
    onSignatureCaptured,
    onSignatureCancel,
  } = usePlanSignupAcknowledgment(onAcknowledgementComplete);

  if (!selectedPrice || !selectedProduct) {
    return <SomethingWentWrongScreen customText="Missing information to support signup, please contact support" />;
  }
  if (acknowledgment && captureSignature) {
    return (
      <AcknowledgmentScreen
        {...describeAcknowledgment(acknowledgment)}
        accept={onSignatureCaptured}
        accepting={acceptingAcknowledgement}
        onCancel={onSignatureCancel}
      />
    );
  }
  return (
    <PlanSignupCheckoutSummaryGlobal
      {...summary}
      product={selectedProduct}
      acknowledgmentAccepted={accepted}
      signatureLoading={loadingData}
      signatureCardProps={
        acknowledgment && {
          signature,
          setCaptureSignature,
          acceptTermsText: acceptTermsText ?? acknowledgment.name ?? '',
        }
      }
    />
  );
}
