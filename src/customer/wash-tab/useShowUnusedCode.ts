import { useUnusedCode } from '@/customer/wash-wizard/codes/useUnusedCode';
import { useIsFocusedEffect } from '@/ui';

/** Whoever has a code needs no other wash before that. */
export function useShowUnusedCode(isReady = true) {
  const { show } = useUnusedCode();
  const isDue = isReady && show !== undefined;
  useIsFocusedEffect(() => {
    if (isDue) show();
  }, [isDue]);
}
