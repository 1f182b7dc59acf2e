import { type PropsWithChildren, useEffect } from 'react';
import { useLoadingContext } from './LoadingContext';

/** Marks a place that still waits, and says under the loader what for. */
export function IsLoading({ text, children }: PropsWithChildren<{ text?: string }>) {
  const { setLoadingText } = useLoadingContext();

  useEffect(() => {
    setLoadingText(text);
    return () => setLoadingText(undefined);
  }, [text, setLoadingText]);

  return children;
}
