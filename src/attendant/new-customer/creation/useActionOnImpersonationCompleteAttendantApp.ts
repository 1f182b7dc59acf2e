import { isSameCustomer, type ServedCustomer } from '@/attendant/acting-for/Served';
import { useOnceServed } from '@/attendant/acting-for/useOnceServed';

/** Gives what to call when another customer is served from now on. The action then runs once all requests speak for them. */
export function useActionOnImpersonationCompleteAttendantApp(action: () => unknown) {
  const { goOn } = useOnceServed(() => action());

  return {
    setRequestedImpersonateHeaders: (customer: ServedCustomer) =>
      goOn(({ customer: present }) => isSameCustomer(customer, present)),
  };
}
