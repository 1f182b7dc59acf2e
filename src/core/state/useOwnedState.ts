import { type SetStateAction, useState } from 'react';

/**
 * A `useState` for what belongs to someone: a customer, an account, a sale. With another owner it is back at `initial`,
 * in the same drawing, and what comes late for the one before is dropped.
 */
export function useOwnedState<Value>(owner: unknown, initial: Value) {
  // Set while drawing and nowhere else: beside an update that it has put off, React forgets what a drawing sets.
  const [begun, setBegun] = useState({ owner, turn: 0, value: initial });
  let start = begun;
  if (!Object.is(begun.owner, owner)) {
    start = { owner, turn: begun.turn + 1, value: initial };
    setBegun(start);
  }
  const [held, setHeld] = useState(start);

  const set = (action: SetStateAction<Value>) =>
    setHeld(previous => {
      if (previous.turn > start.turn) return previous;
      const { value } = previous.turn === start.turn ? previous : start;
      const next = action instanceof Function ? action(value) : action;
      return Object.is(next, value) ? previous : { ...start, value: next };
    });

  const { value } = held.turn === start.turn ? held : start;
  return [value, set] as const;
}
