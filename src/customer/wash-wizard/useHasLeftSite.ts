import { getDistanceFrom } from '@/features/locations/getDistanceFrom';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useWashWizardSession } from './WashWizardSessionContext';

/** Phones are often wrong by some hundred metres, most of all under a roof. */
const FAR_OFF_METERS = 1000;

/** Whether the customer is no longer where their session has begun: at another site, at one at last, or far off. */
export function useHasLeftSite() {
  const { initialized, wizardLocation, isRemoteWash } = useWashWizardSession();
  const { currentLocation, userLocation } = useLocationContext();
  if (!initialized) return false;
  // The site of a remote wash is chosen from afar.
  if (isRemoteWash || !wizardLocation) return !!currentLocation;
  if (currentLocation) return currentLocation.id !== wizardLocation.id;
  return !!userLocation && (getDistanceFrom(userLocation, wizardLocation) ?? 0) > FAR_OFF_METERS;
}
