import type { WizardTab } from './WizardTab';
import { moveBack, moveForward, moveTo, moveToKey, moveToNextActive } from './wizardRules';

/** A letter a step: c complete, d disabled, x both, - neither. */
const steps = (signs: string): WizardTab[] =>
  [...signs].map((sign, index) => ({
    key: `key${index}`,
    label: `Step ${index}`,
    isComplete: 'cx'.includes(sign),
    disabled: 'dx'.includes(sign),
  }));

test.each([
  ['forward passes over a disabled step', moveForward, '-d-', 0, 2],
  ['forward stays when all that follow are disabled', moveForward, '-dd', 0, undefined],
  ['forward stays on the last step', moveForward, '--', 1, undefined],
  ['back goes one step', moveBack, '---', 2, 1],
  ['back does not pass over a disabled step', moveBack, '-d-', 2, undefined],
  ['back stays on the first step', moveBack, '--', 0, undefined],
  ['the next active step is the first that needs doing', moveToNextActive, 'cc--', 0, 2],
  ['the next active step is the last one when all are done', moveToNextActive, 'cccc', 0, 3],
  ['a node behind a complete step can be pressed', moveTo(1), 'c--', 0, 1],
  ['a node behind an incomplete step cannot', moveTo(2), 'c--', 0, undefined],
  ['a disabled node cannot', moveTo(1), 'cx-', 0, undefined],
  ['the first node can only once it is complete', moveTo(0), '-c', 1, undefined],
  ['there is nothing past the end', moveTo(2), 'cc', 1, undefined],
  ['a jump reaches a disabled step', moveToKey('key1'), '-d', 0, 1],
  ['a jump to an unknown step stays', moveToKey('other'), '--', 0, undefined],
])('%s', (_, move, signs, current, target) => expect(move(steps(signs), current)).toBe(target));
