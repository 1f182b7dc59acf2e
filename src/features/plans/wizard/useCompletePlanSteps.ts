import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { useWizardContext } from '@/ui';
import { EPlanSignupStep } from './EPlanSignupStep';

/** Gives the function that ends the choice of a plan. Where it has but one price, there is no term to choose. */
export function useCompletePlanSteps() {
  const { selectedProduct } = usePlanSignup();
  const { setStepByLabel, goToStep } = useWizardContext();

  return () => {
    const numberOfPrices = selectedProduct?.prices.length ?? 0;
    setStepByLabel(EPlanSignupStep.PlanUpSells, { isComplete: true });
    setStepByLabel(EPlanSignupStep.Terms, { isComplete: numberOfPrices === 1 });
    goToStep(numberOfPrices > 1 ? EPlanSignupStep.Terms : EPlanSignupStep.Payment);
  };
}
