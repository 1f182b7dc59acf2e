import type { PropsWithChildren } from 'react';
import { initializeStateContext, useOnChange } from '@/core';

type OwnedStateProps<State> = PropsWithChildren<{
  /** The state as its owner holds it: what the owner takes back goes back here too. */
  initial: State;
  set: (state: State) => unknown;
}>;

/** A state context for switches whose owner asks the server, and returns to the former state when that refuses. */
export function initializeOwnedStateContext<State extends object>(debugName: string) {
  const [useStateContext, StateProvider] = initializeStateContext<State>(debugName);

  // biome-ignore lint/correctness/noComponentHookFactories: made once, when the context's own file loads
  function OwnedStateProvider({ initial, set, children }: OwnedStateProps<State>) {
    return (
      <StateProvider initial={initial} set={set}>
        <FollowOwner owned={initial} />
        {children}
      </StateProvider>
    );
  }

  // biome-ignore lint/correctness/noComponentHookFactories: as above
  function FollowOwner({ owned }: { owned: State }) {
    const [state, merge] = useStateContext();
    const fields = JSON.stringify(owned);
    // Only what the owner changes is followed.
    useOnChange(() => {
      if (JSON.stringify(state) !== fields) merge(owned);
    }, [fields]);
    return null;
  }

  return [useStateContext, OwnedStateProvider] as const;
}
