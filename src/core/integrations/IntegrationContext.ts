import type { EIntegrationKeys, EIntegrationStrategy } from '@/common';
import { initializeContext } from '@/core/state/initializeContext';

/** A system outside the platform that the tenant uses: a point of sale, a rewards club, a support desk. */
export type Integration = {
  id: number;
  key: `${EIntegrationKeys}`;
  strategy?: EIntegrationStrategy;
  active?: boolean | null;
};

type IntegrationContextValue = {
  activeIntegrationsByKey: Partial<Record<string, Integration[]>>;
  activeIntegrationsById: Partial<Record<number, Integration>>;
  /** On until the first load has ended, successfully or not. */
  loadingActiveIntegrations: boolean;
};

export const [IntegrationContext, useIntegrationContext, IntegrationContextProvider] =
  initializeContext<IntegrationContextValue>('Integration');
