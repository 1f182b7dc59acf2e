import type { PropsWithChildren } from 'react';
import { EEndpointType } from '@/common';
import { ApiUtility } from '@/core/requests/ApiUtility';
import { EHttpMethod } from '@/core/requests/EHttpMethod';
import { useFetchData } from '@/core/state/useFetchData';
import { useRetryWhileMissing } from '@/core/state/useRetryWhileMissing';
import { type Integration, IntegrationContextProvider } from './IntegrationContext';
import { indexIntegrations } from './indexIntegrations';

/**
 * Loads the tenant's integrations once. Without them, features behave as if the tenant had none: whoever only leaves the
 * code of a paid wash would lose it.
 */
export function IntegrationProvider({ children }: PropsWithChildren) {
  const integrations = useFetchData(getIntegrations);
  useRetryWhileMissing(integrations);
  const { data, loading } = integrations;

  return (
    <IntegrationContextProvider value={{ ...indexIntegrations(data ?? []), loadingActiveIntegrations: loading }}>
      {children}
    </IntegrationContextProvider>
  );
}

function getIntegrations() {
  return ApiUtility.send<Integration[]>(EHttpMethod.Get, EEndpointType.Anonymous, 'integration/get-all');
}
