import { type PropsWithChildren, useRef } from 'react';
import { useOnChange } from '@/core';
import { PendingChangeScreen } from '@/customer/plans/PendingChangeScreen';
import { useHeldPlanPrices } from '@/customer/plans/useHeldPlanPrices';
import { useGarageContext } from '@/features/garage/GarageContext';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { EPlanSignupStep } from '@/features/plans/wizard/EPlanSignupStep';
import { useCompletePlanSteps } from '@/features/plans/wizard/useCompletePlanSteps';
import { useWizardContext } from '@/ui';

/** Leads on as soon as a plan is chosen. Whoever has a change of plan ahead of them decides on that one first. */
export function PlanWizardController({ children }: PropsWithChildren) {
  const { memberPriceId, memberDatabasePriceId } = useHeldPlanPrices();
  useGoOnWithPlan();
  usePayWhatWasSeen();

  return memberDatabasePriceId === memberPriceId ? children : <PendingChangeScreen />;
}

/** Another price, or another vehicle, leads through the checkout again: nobody signs for what they haven't seen. */
function usePayWhatWasSeen() {
  const { selectedPrice } = usePlanSignup();
  const { selectedVehicle } = useGarageContext();
  const { setStepByLabel } = useWizardContext();

  useOnChange(() => {
    setStepByLabel(EPlanSignupStep.Payment, { isComplete: false });
  }, [selectedPrice?.id, selectedVehicle?.id]);
}

function useGoOnWithPlan() {
  const { selectedProduct } = usePlanSignup();
  const { wizardTabs, setStepByLabel, goToStep } = useWizardContext();
  const completePlanSteps = useCompletePlanSteps();
  // The only plan on offer is there from the start. Nobody has chosen it, and the vehicle may come before.
  const isStart = useRef(true);

  useOnChange(() => {
    const isChosen = !isStart.current;
    isStart.current = false;
    if (!isChosen || !selectedProduct) return;

    setStepByLabel(EPlanSignupStep.Plans, { isComplete: true });
    if (selectedProduct.is_upsell) {
      completePlanSteps();
      return;
    }
    const hasAddOns =
      selectedProduct.upsellPlanMappings.length > 0 &&
      wizardTabs.some(({ key }) => key === EPlanSignupStep.PlanUpSells);
    setStepByLabel(EPlanSignupStep.PlanUpSells, { disabled: !hasAddOns });
    if (hasAddOns) goToStep(EPlanSignupStep.PlanUpSells);
    else completePlanSteps();
  }, [selectedProduct?.id]);
}
