import type { AccountContextRecord } from '@/core';
import { useUserContextAttendantApp } from './UserContextAttendantApp';
import { useStillServed } from './useStillServed';

/**
 * Changes the account of the customer who is served. The server answers the account as it is afterwards, which all
 * screens then show, unless somebody else is served by then.
 */
export function useAccountChange() {
  const { setImpersonatedUserContext } = useUserContextAttendantApp();
  const rememberCustomer = useStillServed('customer');

  return async (change: () => Promise<AccountContextRecord>) => {
    const isStillServed = rememberCustomer();
    const accountContext = await change();
    if (isStillServed()) setImpersonatedUserContext(held => held && { ...held, accountContext });
    return accountContext;
  };
}
