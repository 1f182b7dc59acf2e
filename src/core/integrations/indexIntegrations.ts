import type { Integration } from './IntegrationContext';

/** By key in the order of the list, and by id, where the later of two wins. */
export function indexIntegrations(integrations: Integration[]) {
  const activeIntegrationsByKey: Partial<Record<string, Integration[]>> = {};
  for (const integration of integrations) {
    activeIntegrationsByKey[integration.key] = [...(activeIntegrationsByKey[integration.key] ?? []), integration];
  }
  const activeIntegrationsById: Partial<Record<number, Integration>> = Object.fromEntries(
    integrations.map(integration => [integration.id, integration]),
  );
  return { activeIntegrationsByKey, activeIntegrationsById };
}
