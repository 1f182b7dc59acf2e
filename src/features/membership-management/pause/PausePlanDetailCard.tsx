import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { ZudCard, ZudLabelValueList } from '@/ui';

interface PausePlanDetailCardProps {
  currentPlan: string;
  currentBillingCylcle: string;
  billingResumes: string;
}

export function PausePlanDetailCard({ currentPlan, currentBillingCylcle, billingResumes }: PausePlanDetailCardProps) {
  const text = useConfigurableText();
  return (
    <ZudCard borderRadius="md" padding={4}>
      <ZudLabelValueList
        divider
        gap={2}
        details={[
          { label: text(EConfigurableText.InAppPauseScreenCurrentPlanLabel, 'CURRENT PLAN'), value: currentPlan },
          {
            label: text(EConfigurableText.InAppPauseScreenBillingCycleEndsLabel, 'CURRENT BILLING CYCLE ENDS'),
            value: currentBillingCylcle,
          },
          {
            label: text(EConfigurableText.InAppPauseScreenBillingResumesLabel, 'BILLING RESUMES ON'),
            value: billingResumes,
          },
        ]}
      />
    </ZudCard>
  );
}
