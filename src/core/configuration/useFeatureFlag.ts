import { useConfiguration } from './ConfigurationContext';
import type { EFeatureFlag } from './EFeatureFlag';

/** Whether the server has switched the flag on for this app. */
export function useFeatureFlag(flag: EFeatureFlag) {
  return useConfiguration().hasFeatureFlag(flag);
}
