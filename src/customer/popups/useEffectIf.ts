import { useOnChange } from '@/core';

/** Runs the action each time the condition becomes true. */
export function useEffectIf(condition: boolean, action: () => void) {
  useOnChange(() => {
    if (condition) action();
  }, [condition]);
}
