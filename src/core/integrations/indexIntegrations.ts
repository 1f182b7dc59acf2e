import type { Integration } from './IntegrationContext';

/** The integrations in use, by key in the order of the list, and by id, where the later of two wins. */
export function indexIntegrations(answered: Integration[]) {
  // The server may leave the flag out: the list is that of the active ones.
  const integrations = answered.filter(({ active }) => active !== false);
  const activeIntegrationsByKey: Partial<Record<string, Integration[]>> = {};
  for (const integration of integrations) {
    activeIntegrationsByKey[integration.key] = [...(activeIntegrationsByKey[integration.key] ?? []), integration];
  }
  const activeIntegrationsById: Partial<Record<number, Integration>> = Object.fromEntries(
    integrations.map(integration => [integration.id, integration]),
  );
  return { activeIntegrationsByKey, activeIntegrationsById };
}
