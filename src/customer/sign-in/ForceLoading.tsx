import { type PropsWithChildren, useEffect } from 'react';
import { useLoadingContext } from '@/core';

/** As long as it is there, the loading overlay covers the app, whatever else is ready to be seen. */
export function ForceLoading({ children }: PropsWithChildren) {
  const { setLoadingForce } = useLoadingContext();

  useEffect(() => {
    setLoadingForce(true);
    return () => setLoadingForce(false);
  }, [setLoadingForce]);

  return children;
}
