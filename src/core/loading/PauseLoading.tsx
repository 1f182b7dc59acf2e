import { type PropsWithChildren, useEffect } from 'react';
import { useLoadingContext } from './LoadingContext';

/** Wraps what is ready to be seen: the loading overlay is off as long as it is there. */
export function PauseLoading({ children }: PropsWithChildren) {
  const { setLoading } = useLoadingContext();

  useEffect(() => {
    setLoading(false);
    return () => setLoading(true);
  }, [setLoading]);

  return children;
}
