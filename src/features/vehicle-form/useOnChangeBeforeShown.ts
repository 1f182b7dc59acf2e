import { useEffectEvent, useLayoutEffect } from 'react';

/** Like `useOnChange`, but before what was drawn is shown, and before all that runs by `useOnChange`. */
export function useOnChangeBeforeShown(step: () => void, values: readonly unknown[]) {
  const run = useEffectEvent(step);

  useLayoutEffect(() => run(), [...values]);
}
