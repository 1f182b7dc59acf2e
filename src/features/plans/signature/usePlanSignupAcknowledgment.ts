import { useState } from 'react';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';

/** Lets the customer sign the terms of the plans, and keeps the signature. Accepting them is up to the caller. */
export function usePlanSignupAcknowledgment(onAcknowledgementComplete: (signature?: string) => unknown) {
  const { selectedPrice, selectedProduct, planAcknowledgmentData } = usePlanSignup();
  const [captureSignature, setCaptureSignature] = useState(false);
  /** An image, as its address. */
  const [signature, setSignature] = useState<string>();

  return {
    signature,
    captureSignature,
    setCaptureSignature,
    selectedPrice,
    selectedProduct,
    acknowledgment: planAcknowledgmentData.acknowledgment,
    acceptingAcknowledgement: planAcknowledgmentData.accepting,

    onSignatureCaptured: async (captured?: string) => {
      setSignature(captured);
      setCaptureSignature(false);
      await onAcknowledgementComplete(captured);
    },
    onSignatureCancel: () => setCaptureSignature(false),
  };
}
