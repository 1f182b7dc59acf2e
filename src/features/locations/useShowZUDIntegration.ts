import { EIntegrationKeys } from '@/common';
import { useImpersonationModeHelpers, useIntegrationContext } from '@/core';
import { useLocationContext } from './LocationContext';
import type { Site } from './Site';

/**
 * Whether a site runs the platform's own point of sale, which knows by itself when a wash is done. Without a site, the one
 * where the app is.
 */
export function useShowZUDIntegration(site?: Site | null) {
  const { currentLocation } = useLocationContext();
  const { activeIntegrationsById } = useIntegrationContext();
  const { isAppMode } = useImpersonationModeHelpers();
  const { pos_integration_id: id } = site ?? currentLocation ?? {};
  const isZUDIntegration = !!id && activeIntegrationsById[id]?.key === EIntegrationKeys.ZUD;
  return {
    isZUDIntegration,
    /** The same while staff serve someone. */
    showZUDIntegration: isZUDIntegration && !isAppMode,
  };
}
