import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { SignatureCard } from '@/features/plans/signature/SignatureCard';
import {
  OldZudFooter,
  ZudButtonWide,
  ZudContainer,
  ZudListItemCard,
  ZudScrollContainer,
  ZudTabletSpacingContainer,
} from '@/ui';

interface ReviewPlanAndSignProps {
  plan: string;
  email: string;
  /** The plan is being bought. */
  loading: boolean;
  signatureUri?: string;
  setCaptureSignature: (isCapturing: boolean) => void;
  onComplete: () => unknown;
}

/** What the customer is about to sign for. */
export function ReviewPlanAndSign({
  plan,
  email,
  loading,
  signatureUri,
  setCaptureSignature,
  onComplete,
}: ReviewPlanAndSignProps) {
  const text = useConfigurableText();
  return (
    <ZudContainer flex={1}>
      <ZudContainer flex={1}>
        <ZudScrollContainer>
          <ZudTabletSpacingContainer padding={4} gap={4}>
            <ZudListItemCard iconName="car-wash" leftLabel={plan} bottomLeftLabel="Current Plan" />
            <ZudListItemCard iconName="email-outline" leftLabel={email} bottomLeftLabel="Your email" />
            <SignatureCard
              acceptTermsText={text(EConfigurableText.AttendantModeSignUpAcceptTermsButton, 'Click to Review & Sign')}
              signatureUri={signatureUri}
              setCaptureSignature={setCaptureSignature}
              disabled={loading}
            />
          </ZudTabletSpacingContainer>
        </ZudScrollContainer>
      </ZudContainer>
      <OldZudFooter>
        <ZudButtonWide
          buttonType="filled"
          colorType="accent"
          label="Complete"
          loading={loading}
          disabled={loading || !signatureUri}
          onPress={onComplete}
        />
      </OldZudFooter>
    </ZudContainer>
  );
}
