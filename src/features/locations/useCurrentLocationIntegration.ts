import { useIntegrationContext } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';

/** The point-of-sale systems of the site where the app is, as far as the tenant has them in use. */
export function useCurrentLocationIntegration() {
  const { currentLocation } = useLocationContext();
  const { activeIntegrationsById } = useIntegrationContext();
  const find = (id: number | null | undefined) => (id ? activeIntegrationsById[id] : undefined);

  const current = find(currentLocation?.pos_integration_id);
  const legacy = find(currentLocation?.legacy_pos_integration_id);
  return {
    currentPosIntegrationId: current?.id ?? null,
    currentPosIntegrationKey: current?.key ?? null,
    legacyPosIntegrationId: legacy?.id ?? null,
    legacyPosIntegrationKey: legacy?.key ?? null,
  };
}
