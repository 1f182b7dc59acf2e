import { useEffect, useState } from 'react';
import { isSameCustomer, type ServedCustomer } from '@/attendant/acting-for/Served';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useErrorHandler, useMountedRef, useOnChange, useToRef } from '@/core';

/**
 * Gives what to call when another customer is served from now on. The action runs as soon as all requests speak for them.
 * It doesn't when somebody else is served by then or the screen has closed: there's nothing to go on with. The answer
 * comes at the end, in any case.
 */
export function useActionOnImpersonationCompleteAttendantApp(action: () => unknown) {
  const { served } = useServed();
  const { impersonationComplete } = useUserContextAttendantApp();
  const handleError = useErrorHandler();
  const mounted = useMountedRef();
  const [request, setRequest] = useState<{ customer: ServedCustomer; end: () => void }>();

  const isServed = !!request && isSameCustomer(request.customer, served.customer);
  const isReady = isServed && impersonationComplete;

  const perform = async () => action();
  useOnChange(() => {
    if (!request || (isServed && !isReady)) return;
    setRequest(undefined);
    if (isReady) perform().catch(handleError).finally(request.end);
    else request.end();
  }, [request, isServed, isReady]);

  const waiting = useToRef(request);
  useEffect(() => () => waiting.current?.end(), [waiting]);

  return {
    setRequestedImpersonateHeaders: (customer: ServedCustomer) =>
      new Promise<void>(end => {
        if (mounted.current) setRequest({ customer, end });
        else end();
      }),
  };
}
