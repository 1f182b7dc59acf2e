import { useMountedRef, useToRef } from '@/core';

/** For work that a modal has begun: whoever has closed the modal meanwhile doesn't want the rest of it. */
export function useIsOpen(visible: boolean) {
  const isMounted = useMountedRef();
  const isVisible = useToRef(visible);
  return () => isMounted.current && isVisible.current;
}
