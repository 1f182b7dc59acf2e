import { useOnChange } from '@/core';
import { useWizardContext } from '@/ui';

/** "Next" can be pressed once the step is complete. */
export function useCompleteStep(key: string, isComplete: boolean) {
  const { setStepByLabel } = useWizardContext();
  useOnChange(() => setStepByLabel(key, { isComplete }), [isComplete]);
}
