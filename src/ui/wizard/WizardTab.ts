import type { ReactNode } from 'react';

/** One step of a wizard. */
export type WizardTab = {
  key: string;
  /** Shown under the step's node. No two visible steps have the same. */
  label: string;
  component?: ReactNode;
  isComplete?: boolean;
  /** Can't be entered. */
  disabled?: boolean;
  /** Takes the step out of the wizard. */
  hideTab?: boolean;
  /** Makes the step's node a mere picture; Back and Next still work. */
  disableTabNav?: boolean;
  /** Hides Back and Next in this step. */
  hideNav?: boolean;
  backgroundColor?: string;
  /** On by default; off, the step scrolls by itself in a wizard that otherwise scrolls its steps. */
  allowScrollViewOnStep?: boolean;
  backButtonConfig?: NavigationButtonConfig;
  nextButtonConfig?: NavigationButtonConfig;
  /** Lies over the whole wizard during this step. */
  positionAbsoluteComponent?: ReactNode;
};

/** `alwaysShow` is for the first and the last step, which have no Back and no Next of their own. */
type NavigationButtonConfig = { alwaysShow?: boolean; label?: string };
