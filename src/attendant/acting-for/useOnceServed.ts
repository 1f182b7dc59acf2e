import { useEffect, useState } from 'react';
import { useErrorHandler, useMountedRef, useOnChange, useToRef } from '@/core';
import type { Served } from './Served';
import { useServed } from './ServedContext';
import { useUserContextAttendantApp } from './UserContextAttendantApp';

/**
 * For a press that goes on with the customer who is served from now on. The step runs as soon as all requests speak for
 * them, or once their data couldn't be loaded. It doesn't when somebody else is served by then or the screen has closed:
 * there's nothing to go on with.
 */
export function useOnceServed(step: (hasFailed: boolean) => unknown) {
  const { served } = useServed();
  const { impersonationComplete, isError } = useUserContextAttendantApp();
  const handleError = useErrorHandler();
  const mounted = useMountedRef();
  const [request, setRequest] = useState<{ isStill: (now: Served) => boolean; end: () => void }>();

  const isWanted = !!request?.isStill(served);
  const isReady = impersonationComplete || isError;

  const perform = async () => step(isError);
  useOnChange(() => {
    if (!request || (isWanted && !isReady)) return;
    setRequest(undefined);
    if (isWanted) perform().catch(handleError).finally(request.end);
    else request.end();
  }, [request, isWanted, isReady]);

  const waiting = useToRef(request);
  useEffect(() => () => waiting.current?.end(), [waiting]);

  return {
    isWaiting: isWanted,
    /** The answer comes at the end, in any case. */
    goOn: (isStill: (now: Served) => boolean) =>
      new Promise<void>(end => {
        if (mounted.current) setRequest({ isStill, end });
        else end();
      }),
  };
}
