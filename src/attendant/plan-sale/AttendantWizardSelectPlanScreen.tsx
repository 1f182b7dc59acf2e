import { EAttendantWizardScreens } from '@/attendant/navigation/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/navigation/useOpenInWizard';
import { AttendantWizardLayout } from '@/attendant/wizard/layout/AttendantWizardLayout';
import { EConfigurableText } from '@/common';
import { calculateUpsellProducts } from '@/features/plans/picker/calculateUpsellProducts';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import type { Product } from '@/features/products/Product';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { useIsFocusedEffect } from '@/ui';
import { PlansToSell } from './choice/PlansToSell';
import { useCompleteSelectPlanNav } from './choice/useCompleteSelectPlanNav';

export function AttendantWizardSelectPlanScreen() {
  const { products, setSelectedProduct } = usePlanSignup();
  const openInWizard = useOpenInWizard();
  const goOn = useCompleteSelectPlanNav();
  useIsFocusedEffect(() => setSelectedProduct(null));

  const choose = (plan: Product) => {
    setSelectedProduct(plan);
    if (calculateUpsellProducts(products, plan)?.length) openInWizard(EAttendantWizardScreens.SelectPlanUpsell);
    else if (plan.prices.length > 1) openInWizard(EAttendantWizardScreens.SelectPrice);
    else return goOn();
  };

  const plans = products?.filter(({ is_upsell }) => !is_upsell);
  return (
    <AttendantWizardLayout
      headerKey={EConfigurableText.AmWizardMembershipPlanSelectHeader}
      subheaderKey={EConfigurableText.AmWizardMembershipPlanSelectSubHeader}
    >
      {plans?.length ? (
        <PlansToSell products={plans} onPress={choose} />
      ) : (
        <SomethingWentWrongScreen customText="There are no products available at this location. Please contact support." />
      )}
    </AttendantWizardLayout>
  );
}
