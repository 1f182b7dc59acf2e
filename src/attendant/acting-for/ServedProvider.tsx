import { type PropsWithChildren, use, useRef, useState } from 'react';
import { ApiContext, USE_DEFAULT_ACCOUNT_HEADER, useImpersonationModeContext } from '@/core';
import { NOBODY, type ServedCustomer, type ServeOptions, serveNext } from './Served';
import { ServedContextProvider } from './ServedContext';

/** Holds whom staff serve, and names them to the server in the same step. */
export function ServedProvider({ children }: PropsWithChildren) {
  const { setAccountIdHeader } = use(ApiContext);
  const { enterUserImpersonationMode, stopImpersonation } = useImpersonationModeContext();
  const [served, setServed] = useState(NOBODY);
  const present = useRef(served);

  const serve = (customer: ServedCustomer | undefined, options?: ServeOptions) => {
    // First, since it refuses staff who may not act for others.
    if (customer) enterUserImpersonationMode(customer.userId);
    else stopImpersonation();
    setAccountIdHeader(customer?.accountId ?? USE_DEFAULT_ACCOUNT_HEADER);
    present.current = serveNext(present.current, customer, options);
    setServed(present.current);
  };

  return (
    <ServedContextProvider
      value={{
        served,
        getServed: () => present.current,
        serve,
        serveNobody: () => serve(undefined, { sessionId: null }),
      }}
    >
      {children}
    </ServedContextProvider>
  );
}
