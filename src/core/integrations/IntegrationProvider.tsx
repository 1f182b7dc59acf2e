import type { PropsWithChildren } from 'react';
import { EEndpointType } from '@/common';
import { ApiUtility } from '@/core/requests/ApiUtility';
import { EHttpMethod } from '@/core/requests/EHttpMethod';
import { useFetchData } from '@/core/state/useFetchData';
import { type Integration, IntegrationContextProvider } from './IntegrationContext';
import { indexIntegrations } from './indexIntegrations';

/** Loads the tenant's integrations once. Without them, features behave as if the tenant had none. */
export function IntegrationProvider({ children }: PropsWithChildren) {
  const { data, loading } = useFetchData(getIntegrations);

  return (
    <IntegrationContextProvider value={{ ...indexIntegrations(data ?? []), loadingActiveIntegrations: loading }}>
      {children}
    </IntegrationContextProvider>
  );
}

function getIntegrations() {
  return ApiUtility.send<Integration[]>(EHttpMethod.Get, EEndpointType.Anonymous, 'integration/get-all');
}
