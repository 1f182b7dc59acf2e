import { initializeContext } from '@/core';
import type { WizardTab } from './WizardTab';

/** Indexes count the visible steps only. A move that the wizard doesn't allow changes nothing. */
export type WizardContextValue = {
  wizardTabs: WizardTab[];
  currentTabIndex: number;
  scrollEnabled: boolean;
  setScrollEnabled: (enabled: boolean) => void;
  /** Gets and gives the full list, hidden steps included. */
  setWizardTabs: (update: (steps: WizardTab[]) => WizardTab[]) => void;
  /** Finds the step by its `key`, hidden or not. */
  setStepByLabel: (key: string, changes: Partial<WizardTab>) => void;
  /** Finds the step by its `label`, hidden or not. */
  getStepByLabel: (label: string) => WizardTab | undefined;
  /** Goes to a step even when it is disabled. */
  goToStep: (key: string) => void;
  setStepAtIndex: (index: number, isComplete: boolean) => void;
  setCurrentStep: (isComplete: boolean) => void;
  handleNodePress: (index: number) => void;
  goForward: () => void;
  goForwardAndComplete: () => void;
  goToNextActiveStep: () => void;
  goBack: () => void;
};

export const [WizardContext, useWizardContext, WizardContextProvider] = initializeContext<WizardContextValue>({
  debugName: 'Wizard',
  createInitial: ({ throwNotAvailable }) => ({
    get wizardTabs() {
      return throwNotAvailable();
    },
    get currentTabIndex() {
      return throwNotAvailable();
    },
    get scrollEnabled() {
      return throwNotAvailable();
    },
    setScrollEnabled: throwNotAvailable,
    setWizardTabs: throwNotAvailable,
    setStepByLabel: throwNotAvailable,
    getStepByLabel: throwNotAvailable,
    goToStep: throwNotAvailable,
    setStepAtIndex: throwNotAvailable,
    setCurrentStep: throwNotAvailable,
    handleNodePress: throwNotAvailable,
    goForward: throwNotAvailable,
    goForwardAndComplete: throwNotAvailable,
    goToNextActiveStep: throwNotAvailable,
    goBack: throwNotAvailable,
  }),
});
