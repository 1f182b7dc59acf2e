import { type AccountContextRecord, ConnectionError } from '@/core';
import { goOn } from '@/features/checkout/paying/goOn';
import { useUserContextAttendantApp } from './UserContextAttendantApp';
import { useStillServed } from './useStillServed';

/**
 * Changes the account of the customer who is served. The server answers the account as it is afterwards, which all
 * screens then show, unless somebody else is served by then.
 */
export function useAccountChange() {
  const { setImpersonatedUserContext, refreshUserAccountContext } = useUserContextAttendantApp();
  const rememberCustomer = useStillServed('customer');

  return async (change: () => Promise<AccountContextRecord>) => {
    const isStillServed = rememberCustomer();
    const accountContext = await change().catch(error => {
      // It may have been changed elsewhere, which is why this was refused.
      if (isStillServed() && !(error instanceof ConnectionError)) goOn(refreshUserAccountContext);
      throw error;
    });
    if (isStillServed()) setImpersonatedUserContext(held => held && { ...held, accountContext });
    return accountContext;
  };
}
