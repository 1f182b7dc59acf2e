import type { PropsWithChildren } from 'react';
import { useHeldPlanPrices } from '@/customer/plans/useHeldPlanPrices';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { PlanWizardPlanPicker } from './PlanWizardPlanPicker';

export function MembershipBasePlanTab({ children }: PropsWithChildren) {
  const { products } = usePlanSignup();
  const isMember = !!useHeldPlanPrices().memberPriceId;
  return (
    <PlanWizardPlanPicker
      header="Select Your Plan Level"
      // Members go straight to any plan. Others are offered the larger ones on top of the one they choose.
      products={isMember ? products : products?.filter(({ is_upsell }) => !is_upsell)}
    >
      {children}
    </PlanWizardPlanPicker>
  );
}
