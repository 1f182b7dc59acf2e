import { TEST_IDS, useZudTheme } from '@/core';
import { CheckoutItems } from '@/features/checkout/items/CheckoutItems';
import { EkCarWashSvg } from '@/features/checkout/items/EkCarWashSvg';
import { ZudContainer } from '@/ui';
import { MigrationPrepaidPlanInfo } from './MigrationPrepaidPlanInfo';

interface ConfirmPrepaidPlanProps {
  /** What it becomes here. */
  planName?: string | null;
  billingCycleAnchorDate: string;
}

/** The plan that comes along without a payment. */
export function MigrationConfirmPrepaidPlanPageGlobal({ planName, billingCycleAnchorDate }: ConfirmPrepaidPlanProps) {
  const { colors } = useZudTheme();

  return (
    <ZudContainer testID={TEST_IDS.MigrationConfirmPrepaidPlanPageGlobal_ZudContainer} gap={4}>
      <CheckoutItems
        items={[
          {
            image: <EkCarWashSvg fill={colors.accent} />,
            name: planName ?? 'Unlimited Plan',
            price: 'Prepaid',
            infoText: `Expires on ${billingCycleAnchorDate}`,
          },
        ]}
      />
      <MigrationPrepaidPlanInfo cancelDate={billingCycleAnchorDate} />
    </ZudContainer>
  );
}
