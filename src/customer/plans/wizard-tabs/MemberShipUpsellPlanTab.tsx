import type { PropsWithChildren } from 'react';
import { EConfigurableText } from '@/common';
import { useConfigurableText, useOnChange } from '@/core';
import { useGetPlanUpsellMappings } from '@/features/plans/picker/useGetPlanUpsellMappings';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { useCompletePlanSteps } from '@/features/plans/wizard/useCompletePlanSteps';
import { PlanWizardPlanPicker } from './PlanWizardPlanPicker';
import { SkipForNowButton } from './SkipForNowButton';

/** The larger plans on top of the chosen one. */
export function MemberShipUpsellPlanTab({ children }: PropsWithChildren) {
  const text = useConfigurableText();
  const { selectedProduct, cleaUpSellProduct } = usePlanSignup();
  const products = useGetPlanUpsellMappings();
  const completePlanSteps = useCompletePlanSteps();

  // Whoever comes back and then skips must not be charged for the larger plan of before.
  useOnChange(() => {
    if (selectedProduct?.is_upsell) cleaUpSellProduct();
  }, []);

  return (
    <PlanWizardPlanPicker
      header={text(EConfigurableText.PlanSignupMembershipUpsellScreenHeader, 'Select Add Ons', 'mayBeEmpty')}
      products={products}
    >
      {children}
      <SkipForNowButton onPress={completePlanSteps} />
    </PlanWizardPlanPicker>
  );
}
