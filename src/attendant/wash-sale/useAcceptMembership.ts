import { useChoosePlan } from '@/attendant/plan-sale/choice/useChoosePlan';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { useModal } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useProductsContext } from '@/features/products/ProductsContext';

/** Leads to the plan that goes with the chosen wash, else to all of them. */
export function useAcceptMembership() {
  const { washType } = useGetWashContext().washSelections;
  const { selectedWashTypeConversionMappings: mappings } = useAttendantWizardContext();
  const { standardProductsForPriceGroup } = useProductsContext();
  const choosePlan = useChoosePlan();
  const { showError } = useModal();
  const openInWizard = useOpenInWizard();

  const [only] = mappings.length === 1 ? mappings : [];
  const plan = standardProductsForPriceGroup?.find(({ id }) => id === only?.product_id);

  return () => {
    if (!washType) {
      return showError('You do not have a wash type selected. Go back and select a wash type before continuing.');
    }
    return plan?.prices.length ? choosePlan(plan) : openInWizard(EAttendantWizardScreens.SelectPlan);
  };
}
