import { AttendantWizardLayout } from '@/attendant/wizard/layout/AttendantWizardLayout';
import { EConfigurableText } from '@/common';
import { EkLoadingScreen } from '@/core';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { useProductsContext } from '@/features/products/ProductsContext';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { useIsFocusedEffect } from '@/ui';
import { PlansToSell } from './choice/PlansToSell';
import { useChoosePlan } from './choice/useChoosePlan';
import { forPlanBuyer } from './forPlanBuyer';

export const AttendantWizardSelectPlanScreen = forPlanBuyer(SelectPlan);

function SelectPlan() {
  const { products, setSelectedProduct } = usePlanSignup();
  const { loading } = useProductsContext();
  const choose = useChoosePlan();
  useIsFocusedEffect(() => setSelectedProduct(null));

  const plans = products?.filter(({ is_upsell }) => !is_upsell);
  return (
    <AttendantWizardLayout
      headerKey={EConfigurableText.AmWizardMembershipPlanSelectHeader}
      subheaderKey={EConfigurableText.AmWizardMembershipPlanSelectSubHeader}
    >
      {plans?.length ? <PlansToSell products={plans} onPress={choose} /> : loading ? <EkLoadingScreen /> : <NoPlans />}
    </AttendantWizardLayout>
  );
}

function NoPlans() {
  return (
    <SomethingWentWrongScreen customText="There are no products available at this location. Please contact support." />
  );
}
