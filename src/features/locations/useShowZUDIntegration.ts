import { EIntegrationKeys } from '@/common';
import { useImpersonationModeHelpers } from '@/core';
import { useCurrentLocationIntegration } from './useCurrentLocationIntegration';

/** Whether the site where the app is runs the platform's own point of sale, which knows by itself when a wash is done. */
export function useShowZUDIntegration() {
  const { currentPosIntegrationKey } = useCurrentLocationIntegration();
  const { isAppMode } = useImpersonationModeHelpers();
  const isZUDIntegration = currentPosIntegrationKey === EIntegrationKeys.ZUD;
  return {
    isZUDIntegration,
    /** The same while staff serve someone. */
    showZUDIntegration: isZUDIntegration && !isAppMode,
  };
}
