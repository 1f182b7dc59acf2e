import { useLocationContext } from '@/features/locations/LocationContext';
import { useWashWizardSession } from './WashWizardSessionContext';

/** Whether the customer is no longer where their session has begun: at another site, at one at last, or at none. */
export function useHasLeftSite() {
  const { initialized, wizardLocation, isRemoteWash } = useWashWizardSession();
  const { currentLocation } = useLocationContext();
  if (!initialized) return false;
  // The site of a remote wash is chosen from afar.
  return isRemoteWash ? !!currentLocation : wizardLocation?.id !== currentLocation?.id;
}
