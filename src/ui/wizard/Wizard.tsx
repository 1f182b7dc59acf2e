import { useEffect, useEffectEvent, useState } from 'react';
import { StatelessWizard } from './StatelessWizard';
import type { WizardTab } from './WizardTab';
import { canReach, getVisibleSteps } from './wizardRules';

type WizardProps = {
  wizardTabs?: WizardTab[];
  /** Every event asks for the next step. */
  next$?: EventStream;
  useScrollView?: boolean;
};

type EventStream = { subscribe: (listener: () => void) => { unsubscribe: () => void } };

/** A wizard that keeps its own place and heeds no `disabled`. */
export function Wizard({ wizardTabs = [], next$, useScrollView }: WizardProps) {
  const [index, setIndex] = useState(0);
  const steps = getVisibleSteps(wizardTabs);
  const current = Math.max(0, Math.min(index, steps.length - 1));

  const handleNodePress = (target: number) => {
    if (canReach(steps, target)) {
      setIndex(target);
    }
  };

  const goOn = useEffectEvent(() => handleNodePress(current + 1));
  useEffect(() => {
    const subscription = next$?.subscribe(() => goOn());
    return () => subscription?.unsubscribe();
  }, [next$]);

  return (
    <StatelessWizard
      wizardTabs={steps}
      currentTabIndex={current}
      handleNodePress={handleNodePress}
      useScrollView={useScrollView}
    />
  );
}
