import { type ComponentType, type PropsWithChildren, useLayoutEffect, useRef, useState } from 'react';
import { StatelessWizard } from './StatelessWizard';
import { WizardContextProvider, type WizardContextValue } from './WizardContext';
import type { WizardTab } from './WizardTab';
import { getVisibleSteps, type Move, moveBack, moveForward, moveTo, moveToKey, moveToNextActive } from './wizardRules';

type WizardProviderProps = {
  /** The steps at the start; later ones come through the context. It begins with the first that isn't complete. */
  initialTabs?: WizardTab[];
  /** Stands around the wizard and may show something else in its place. */
  WizardController?: ComponentType<PropsWithChildren>;
  useScrollView?: boolean;
  /** Of the wizard within. */
  testID?: string;
};

export function WizardProvider({ initialTabs = [], WizardController, useScrollView, testID }: WizardProviderProps) {
  const [steps, setSteps] = useState(initialTabs);
  const [index, setIndex] = useState(() => Math.max(0, getVisibleSteps(initialTabs).findIndex(isOpen)));
  const [scrollEnabled, setScrollEnabled] = useState(true);
  const wizardTabs = getVisibleSteps(steps);
  // The list may have become shorter.
  const currentTabIndex = Math.max(0, Math.min(index, wizardTabs.length - 1));

  // Operations called after a wait, too, decide on what the wizard shows by then.
  const shown = useRef({ steps, wizardTabs, currentTabIndex });
  const past = useRef(new WeakSet([steps]));
  useLayoutEffect(() => {
    shown.current = { steps, wizardTabs, currentTabIndex };
    past.current.add(steps);
  });

  const go = (move: Move) => {
    const target = move(shown.current.wizardTabs, shown.current.currentTabIndex);
    if (target !== undefined) {
      setIndex(target);
    }
  };

  const setStepByLabel = (key: string, changes: Partial<WizardTab>) =>
    setSteps(latest => latest.map(step => (step.key === key ? { ...step, ...changes } : step)));

  const setStepAtIndex = (position: number, isComplete: boolean) => {
    const step = shown.current.wizardTabs[position];
    if (step) {
      setStepByLabel(step.key, { isComplete });
    }
  };

  const setCurrentStep = (isComplete: boolean) => setStepAtIndex(shown.current.currentTabIndex, isComplete);

  const value: WizardContextValue = {
    wizardTabs,
    currentTabIndex,
    scrollEnabled,
    setScrollEnabled,
    setWizardTabs: update => setSteps(update(shown.current.steps)),
    setStepByLabel,
    getStepByLabel: label => {
      // A component that asks while it is drawn gets the steps that it is drawn with.
      const present = past.current.has(steps) ? shown.current.steps : steps;
      return present.find(step => step.label === label);
    },
    setStepAtIndex,
    setCurrentStep,
    goToStep: key => go(moveToKey(key)),
    handleNodePress: position => go(moveTo(position)),
    goForward: () => go(moveForward),
    goForwardAndComplete: () => {
      setCurrentStep(true);
      go(moveForward);
    },
    goToNextActiveStep: () => go(moveToNextActive),
    goBack: () => go(moveBack),
  };

  const wizard = (
    <StatelessWizard
      testID={testID}
      wizardTabs={wizardTabs}
      currentTabIndex={currentTabIndex}
      handleNodePress={value.handleNodePress}
      useScrollView={useScrollView}
      scrollEnabled={scrollEnabled}
    />
  );

  return (
    <WizardContextProvider value={value}>
      {WizardController ? <WizardController>{wizard}</WizardController> : wizard}
    </WizardContextProvider>
  );
}

const isOpen = ({ isComplete }: WizardTab) => !isComplete;
