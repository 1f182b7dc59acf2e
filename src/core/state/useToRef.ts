import { useInsertionEffect, useRef } from 'react';

/** A reference to the latest value, for callbacks that were made earlier. */
export function useToRef<Value>(value: Value) {
  const ref = useRef(value);
  // Before all other effects, so that they too find the latest.
  useInsertionEffect(() => {
    ref.current = value;
  });
  return ref;
}
