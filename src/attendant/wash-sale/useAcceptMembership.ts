import { EAttendantWizardScreens } from '@/attendant/navigation/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/navigation/useOpenInWizard';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { useModal } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { useProductsContext } from '@/features/products/ProductsContext';

const { SelectPlan, SelectPlanUpsell, SelectPrice } = EAttendantWizardScreens;

/** Leads to the plan that goes with the chosen wash, else to all of them. */
export function useAcceptMembership() {
  const { washType } = useGetWashContext().washSelections;
  const { selectedWashTypeConversionMappings: mappings } = useAttendantWizardContext();
  const { standardProductsForPriceGroup } = useProductsContext();
  const { products, setSelectedProduct } = usePlanSignup();
  const { showError } = useModal();
  const openInWizard = useOpenInWizard();

  const [only] = mappings.length === 1 ? mappings : [];
  const plan = standardProductsForPriceGroup?.find(({ id }) => id === only?.product_id);

  return () => {
    if (!washType) {
      return showError('You do not have a wash type selected. Go back and select a wash type before continuing.');
    }
    if (!plan?.prices.length) return openInWizard(SelectPlan);

    setSelectedProduct(plan);
    const isExtended = products?.some(({ id }) =>
      plan.upsellPlanMappings.some(({ upsell_plan_id }) => upsell_plan_id === id),
    );
    return openInWizard(isExtended ? SelectPlanUpsell : SelectPrice);
  };
}
