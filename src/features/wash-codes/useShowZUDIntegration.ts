import { EIntegrationKeys } from '@/common';
import { useImpersonationModeHelpers } from '@/core';
import { useCurrentLocationIntegration } from '@/features/garage/useCurrentLocationIntegration';

/** Whether the site where the app is runs on the platform's own point-of-sale system. */
export function useShowZUDIntegration() {
  const { currentPosIntegrationKey } = useCurrentLocationIntegration();
  const { isAppMode } = useImpersonationModeHelpers();
  const isZUDIntegration = currentPosIntegrationKey === EIntegrationKeys.ZUD;

  return {
    isZUDIntegration,
    /** For what only staff get to see. */
    showZUDIntegration: isZUDIntegration && !isAppMode,
  };
}
