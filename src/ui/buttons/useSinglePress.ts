import { useRef } from 'react';

/** A press handler that takes no further press while the promise of the last one is pending. */
export function useSinglePress(onPress?: () => unknown) {
  // State would come too late for a second tap in the same frame.
  const running = useRef(false);

  // The press's event stays here: it would stand in for a parameter that the action may leave out.
  const press = () => {
    if (running.current) {
      return;
    }
    const result = onPress?.();
    if (isPromise(result)) {
      running.current = true;
      void result.finally(() => {
        running.current = false;
      });
    }
  };
  return onPress && press;
}

const isPromise = (value: unknown): value is Promise<unknown> =>
  typeof value === 'object' && value !== null && 'finally' in value;
