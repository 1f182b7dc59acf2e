import { useIntegrationContext } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';

/** Whether the present site works with tags: its point of sale reads them, and the tenant has that in use. */
export function useRfidIntegration() {
  const { currentLocation } = useLocationContext();
  const { activeIntegrationsById } = useIntegrationContext();

  const id = currentLocation?.uses_rfid ? currentLocation.legacy_pos_integration_id : undefined;
  const rfidLocationIntegrationId = id && activeIntegrationsById[id] ? id : undefined;
  return { rfidEnabled: rfidLocationIntegrationId !== undefined, rfidLocationIntegrationId };
}
