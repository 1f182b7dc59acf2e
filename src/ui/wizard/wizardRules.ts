import type { WizardTab } from './WizardTab';

/** Where a move leads: the index of a visible step, or none when the wizard stays where it is. */
export type Move = (visibleSteps: WizardTab[], current: number) => number | undefined;

export const getVisibleSteps = (steps: WizardTab[]) => steps.filter(({ hideTab }) => !hideTab);

/** A step can be asked for by its node, by Back or by Next once it, or the one before it, is complete. */
export function canReach(visibleSteps: WizardTab[], index: number) {
  return Boolean(visibleSteps[index] && (visibleSteps[index].isComplete || visibleSteps[index - 1]?.isComplete));
}

export const moveTo =
  (index: number): Move =>
  steps =>
    canReach(steps, index) && !steps[index]?.disabled ? index : undefined;

export const moveToKey =
  (key: string): Move =>
  steps =>
    findIndex(steps, step => step.key === key);

export const moveForward: Move = (steps, current) =>
  findIndex(steps, (step, index) => index > current && !step.disabled);

/** To the next step that still needs doing, else to the last one. */
export const moveToNextActive: Move = (steps, current) =>
  findIndex(
    steps,
    (step, index) => index > current && !step.disabled && (!step.isComplete || index === steps.length - 1),
  );

/** A disabled step is no way back, and is not passed over either. */
export const moveBack: Move = (steps, current) =>
  steps[current - 1] && !steps[current - 1]?.disabled ? current - 1 : undefined;

function findIndex(steps: WizardTab[], matches: (step: WizardTab, index: number) => boolean) {
  const index = steps.findIndex(matches);
  return index < 0 ? undefined : index;
}
