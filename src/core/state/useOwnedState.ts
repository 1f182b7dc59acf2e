import { type SetStateAction, useState } from 'react';

/**
 * A `useState` for what belongs to someone: a customer, an account, a sale. With another owner it is back at `initial`,
 * in the same drawing, and what comes late for the one before is dropped.
 */
export function useOwnedState<Value>(owner: unknown, initial: Value) {
  const [held, setHeld] = useState({ owner, value: initial });
  let present = held;
  if (!Object.is(held.owner, owner)) {
    present = { owner, value: initial };
    setHeld(present);
  }

  const set = (action: SetStateAction<Value>) =>
    setHeld(previous => {
      if (!Object.is(previous.owner, owner)) return previous;
      const value = action instanceof Function ? action(previous.value) : action;
      return Object.is(value, previous.value) ? previous : { owner, value };
    });

  return [present.value, set] as const;
}
