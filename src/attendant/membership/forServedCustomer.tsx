import type { ComponentType } from 'react';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { WaitForCustomer } from '@/attendant/wizard/home/buttons/WaitForCustomer';

/** A screen about the customer at the lane. It begins anew for another one, and for another account of theirs. */
export function forServedCustomer(Screen: ComponentType) {
  return function ForServedCustomer() {
    const { served } = useServed();
    const { impersonatedUserZudContext } = useUserContextAttendantApp();
    return (
      <WaitForCustomer isWaiting={!impersonatedUserZudContext}>
        <Screen key={served.account} />
      </WaitForCustomer>
    );
  };
}
