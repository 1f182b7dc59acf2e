import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { calculateUpsellProducts } from '@/features/plans/picker/calculateUpsellProducts';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import type { Product } from '@/features/products/Product';
import { useCompleteSelectPlanNav } from './useCompleteSelectPlanNav';

/** Takes a plan, and asks for whatever there is still to choose about it. */
export function useChoosePlan() {
  const { products, setSelectedProduct } = usePlanSignup();
  const openInWizard = useOpenInWizard();
  const goOn = useCompleteSelectPlanNav();

  return (plan: Product) => {
    setSelectedProduct(plan);
    if (calculateUpsellProducts(products, plan)?.length) openInWizard(EAttendantWizardScreens.SelectPlanUpsell);
    else if (plan.prices.length > 1) openInWizard(EAttendantWizardScreens.SelectPrice);
    else return goOn();
  };
}
