import { useRef } from 'react';
import { useUnusedCode } from '@/customer/wash-wizard/codes/useUnusedCode';
import { useIsFocusedEffect } from '@/ui';

/** Whoever has a code needs no other wash before that. */
export function useShowUnusedCode(isReady = true) {
  const { show, isLeft = false } = useUnusedCode();
  const hasComeBack = useRef(false);
  const isDue = isReady && show !== undefined;
  useIsFocusedEffect(() => {
    if (!isDue) return;
    // A code that was left too early comes back. Whoever leaves it once more wants something else first.
    const isLeftAgain = isLeft && hasComeBack.current;
    hasComeBack.current = isLeft && !isLeftAgain;
    if (!isLeftAgain) show();
  }, [isDue]);
}
