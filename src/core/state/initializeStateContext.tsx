import { type PropsWithChildren, useCallback, useState } from 'react';
import { initializeContext } from './initializeContext';
import { mergeState } from './mergeState';
import { useOnChange } from './useOnChange';

type StateProviderProps<State> = PropsWithChildren<{
  /** Read once. */
  initial: State;
  /** Keeps the owner's copy in step. */
  set: (state: State) => void;
}>;

/** A state that its readers add to, and whose owner above the provider keeps it when the provider goes. */
export function initializeStateContext<State extends object>(debugName: string) {
  const [, useStateContext, Provider] = initializeContext<readonly [State, (patch: Partial<State>) => void]>(debugName);

  // biome-ignore lint/correctness/noComponentHookFactories: made once, when the context's own file loads
  function StateProvider({ initial, set, children }: StateProviderProps<State>) {
    const [first] = useState(initial);
    const [state, setState] = useState(first);
    // Readers call it from effects.
    const merge = useCallback((patch: Partial<State>) => mergeState(setState, patch), []);

    useOnChange(() => {
      if (state !== first) set(state);
    }, [state]);

    return <Provider value={[state, merge]}>{children}</Provider>;
  }

  return [useStateContext, StateProvider] as const;
}
