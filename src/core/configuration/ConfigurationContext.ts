import { initializeContext } from '@/core/state/initializeContext';
import type { EFeatureFlag } from './EFeatureFlag';
import type { MobileAppMetadata } from './getMetadata';
import type { AppStateRecord } from './useAppState';

interface ConfigurationContextValue {
  app: AppStateRecord;
  metadata: MobileAppMetadata;
  hasFeatureFlag: (flag: EFeatureFlag) => boolean;
}

export const [ConfigurationContext, useConfiguration, ConfigurationContextProvider] =
  initializeContext<ConfigurationContextValue>('Configuration');
