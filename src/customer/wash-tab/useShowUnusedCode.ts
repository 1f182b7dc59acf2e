import { useUnusedCode } from '@/customer/wash-wizard/codes/useUnusedCode';
import { useUserActivity } from '@/features/activity/useUserActivity';
import { useIsFocusedEffect } from '@/ui';

/** Whoever has a code needs no other wash before that. */
export function useShowUnusedCode(isReady = true) {
  const { show } = useUnusedCode();
  const { isCodeLeft, isCodePutAside, putCodeAside } = useUserActivity();
  const isDue = isReady && show !== undefined;
  useIsFocusedEffect(() => {
    if (!isDue) return;
    // A code that was left too early comes back. Whoever leaves it once more wants something else first.
    if (isCodeLeft) putCodeAside(!isCodePutAside);
    if (!isCodePutAside) show();
  }, [isDue]);
}
