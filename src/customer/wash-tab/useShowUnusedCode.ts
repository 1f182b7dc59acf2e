import { useConfiguration } from '@/core';
import { useUnusedCode } from '@/customer/wash-wizard/codes/useUnusedCode';
import { useUserActivity } from '@/features/activity/useUserActivity';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useIsFocusedEffect } from '@/ui';

/** Whoever has a code needs no other wash before that. */
export function useShowUnusedCode(isReady = true) {
  const { comesByItself, show } = useUnusedCode();
  const { loading: isUnknown, fetchUserActivity } = useUserActivity();
  const { currentLocation } = useLocationContext();
  const { currentState } = useConfiguration().app;

  useIsFocusedEffect(() => {
    // The request reports a failure.
    if (isReady && isUnknown && currentState === 'active') fetchUserActivity().catch(() => {});
  }, [isReady, currentLocation?.id, currentState]);

  const isDue = isReady && comesByItself && show !== undefined;
  useIsFocusedEffect(() => {
    if (isDue) show();
  }, [isDue]);
}
