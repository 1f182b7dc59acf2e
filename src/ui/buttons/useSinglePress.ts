import { useRef } from 'react';

/** A press handler that takes no further press while the promise of the last one is pending. */
export function useSinglePress<Event>(onPress?: (event: Event) => unknown) {
  // State would come too late for a second tap in the same frame.
  const running = useRef(false);

  return (event: Event) => {
    if (running.current) {
      return;
    }
    const result = onPress?.(event);
    if (isPromise(result)) {
      running.current = true;
      void result.finally(() => {
        running.current = false;
      });
    }
  };
}

const isPromise = (value: unknown): value is Promise<unknown> =>
  typeof value === 'object' && value !== null && 'finally' in value;
