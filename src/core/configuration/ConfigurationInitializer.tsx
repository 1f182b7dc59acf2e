import { type PropsWithChildren, useEffect } from 'react';
import { environment } from '@/core/environment/environment';
import { IsLoading } from '@/core/loading/IsLoading';
import { requestBrandingEarly } from '@/core/theme/loadBranding';
import { ConfigurationGate } from './ConfigurationGate';
import { checkForUpdateEarly } from './downloadUpdates';
import { reloadApp } from './reloadApp';
import { StartUpScreen } from './StartUpScreen';
import type { AppStateRecord } from './useAppState';
import { useCachedResources } from './useCachedResources';
import { useMetadata } from './useMetadata';

export function ConfigurationInitializer({ app, children }: PropsWithChildren<{ app: AppStateRecord }>) {
  useCachedResources();
  const { status, metadata } = useMetadata();

  // Neither needs the metadata. Asked for one after the other, they would keep a customer on a weak connection waiting.
  useEffect(() => {
    requestBrandingEarly();
    checkForUpdateEarly();
  }, []);

  switch (status) {
    case 'pending':
      return <IsLoading />;
    case 'maintenance':
      return <StartUpScreen {...environment.screens.maintenanceMode} />;
    case 'failed':
      return <StartUpScreen {...environment.screens.connectionIssue} onPress={reloadApp} />;
    case 'ready':
      return (
        <ConfigurationGate app={app} metadata={metadata}>
          {children}
        </ConfigurationGate>
      );
  }
}
