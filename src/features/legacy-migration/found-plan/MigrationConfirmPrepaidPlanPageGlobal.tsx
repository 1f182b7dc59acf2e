import { TEST_IDS, useZudTheme } from '@/core';
import { CheckoutItems } from '@/features/checkout/items/CheckoutItems';
import { EkCarWashSvg } from '@/features/checkout/items/EkCarWashSvg';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { ZudContainer } from '@/ui';
import { MigrationPrepaidPlanInfo } from './MigrationPrepaidPlanInfo';

/** The plan that comes along without a payment. */
export function MigrationConfirmPrepaidPlanPageGlobal({ billingCycleAnchorDate }: { billingCycleAnchorDate: string }) {
  const { selectedProduct } = usePlanSignup();
  const { colors } = useZudTheme();

  return (
    <ZudContainer testID={TEST_IDS.MigrationConfirmPrepaidPlanPageGlobal_ZudContainer} gap={4}>
      <CheckoutItems
        items={[
          {
            image: <EkCarWashSvg fill={colors.accent} />,
            name: selectedProduct?.name ?? 'Unlimited Plan',
            price: 'Prepaid',
            infoText: `Expires on ${billingCycleAnchorDate}`,
          },
        ]}
      />
      <MigrationPrepaidPlanInfo cancelDate={billingCycleAnchorDate} />
    </ZudContainer>
  );
}
