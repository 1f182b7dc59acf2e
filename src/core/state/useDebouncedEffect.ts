import { useEffect, useEffectEvent } from 'react';

/**
 * Runs the step once the values have stayed the same for the given milliseconds: when the component has come, and after
 * each change. The step finds all else as it is at that moment.
 */
export function useDebouncedEffect(step: () => unknown, values: readonly unknown[], waitMs = 500) {
  const run = useEffectEvent(step);

  useEffect(() => {
    const timer = setTimeout(() => run(), waitMs);
    return () => clearTimeout(timer);
  }, [waitMs, ...values]);
}
