import { isSameCustomer, type Served } from './Served';
import { useServed } from './ServedContext';

/**
 * For what is done for a customer: call it at the press, and its answer when the server's is there. The server's
 * changes stand either way, but whatever they mean for the screen counts only while that customer is still served.
 *
 * `'customer'` is for what belongs to them and their account, whichever car they stand there with. `'signup'` is for the
 * steps of one sale on which their car is chosen.
 */
export function useStillServed(what: keyof typeof IS_STILL = 'sale') {
  const { getServed } = useServed();

  return () => {
    const before = getServed();
    return () => IS_STILL[what](before, getServed());
  };
}

const IS_STILL = {
  customer: (before: Served, now: Served) => isSameCustomer(before.customer, now.customer),
  signup: (before: Served, now: Served) => before.sale === now.sale && isSameCustomer(before.customer, now.customer),
  sale: (before: Served, now: Served) =>
    before.sale === now.sale &&
    before.account === now.account &&
    before.vehicleId === now.vehicleId &&
    before.sessionId === now.sessionId,
};
