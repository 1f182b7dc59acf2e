import { useOwnedState } from '@/core';
import { useServed } from './ServedContext';

/**
 * A `useState` for what one sale gathers: it's back at `initial` when the next one begins. What belongs to an account,
 * such as a card or a plan, says so and also goes with another account of the same customer.
 */
export function useSaleState<Value>(initial: Value, belongsTo: 'sale' | 'account' = 'sale') {
  const { served } = useServed();
  return useOwnedState(served[belongsTo], initial);
}
