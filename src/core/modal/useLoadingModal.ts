import { useEffect, useEffectEvent } from 'react';
import { useModal } from './useModal';

/** Covers the app with a loader while something is on its way. What was shown in its place stays. */
export function useLoadingModal(isLoading: boolean, text: string) {
  const { showLoadingWithText, closeLoading } = useModal();
  const show = useEffectEvent(() => showLoadingWithText(text));
  const hide = useEffectEvent(closeLoading);

  useEffect(() => {
    if (!isLoading) return;
    show();
    return () => hide();
  }, [isLoading]);
}
