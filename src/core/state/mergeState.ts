import type { Dispatch, SetStateAction } from 'react';

/** Replaces the given fields and keeps the others. */
export function mergeState<State extends object>(setState: Dispatch<SetStateAction<State>>, patch: Partial<State>) {
  setState(previous => ({ ...previous, ...patch }));
}
