import { useState } from 'react';

/** State that is changed by merging some of its fields into it. */
export function useMergeState<State extends object>(initialState: State) {
  const [state, setState] = useState(initialState);
  const mergeState = (changes: Partial<State>) => setState(previous => ({ ...previous, ...changes }));
  return { state, mergeState };
}
