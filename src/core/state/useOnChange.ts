import { useEffect, useEffectEvent } from 'react';

/**
 * Runs the step when the component comes and after each change of one of the values. All else that the step reads, it
 * finds as it is at that moment.
 */
export function useOnChange(step: () => unknown, values: readonly unknown[]) {
  const run = useEffectEvent(step);

  useEffect(() => void run(), [...values]);
}
