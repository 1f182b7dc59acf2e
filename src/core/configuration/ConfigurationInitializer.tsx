import type { PropsWithChildren } from 'react';
import { environment } from '@/core/environment/environment';
import { IsLoading } from '@/core/loading/IsLoading';
import { ConfigurationGate } from './ConfigurationGate';
import { NoServerScreen } from './NoServerScreen';
import { reloadApp } from './reloadApp';
import type { AppStateRecord } from './useAppState';
import { useCachedResources } from './useCachedResources';
import { useMetadata } from './useMetadata';

export function ConfigurationInitializer({ app, children }: PropsWithChildren<{ app: AppStateRecord }>) {
  useCachedResources();
  const { status, metadata } = useMetadata();

  switch (status) {
    case 'pending':
      return <IsLoading />;
    case 'maintenance':
      return <NoServerScreen {...environment.screens.maintenanceMode} />;
    case 'failed':
      return <NoServerScreen {...environment.screens.connectionIssue} onPress={reloadApp} />;
    case 'ready':
      return (
        <ConfigurationGate app={app} metadata={metadata}>
          {children}
        </ConfigurationGate>
      );
  }
}
