import { useState } from 'react';
import { useWashWizardSession } from '@/customer/wash-wizard/WashWizardSessionContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useIsFocusedEffect } from '@/ui';

let latestId = 0;

/**
 * Starts a session of the wash wizard each time the calling screen comes to the front, and gives its id. What the wizard
 * holds belongs to this visit only once it has that id.
 */
export function useInitiliazeWashWizardSessionOnFocus() {
  const { checkoutSessionId, initializeSession } = useWashWizardSession();
  const { loadingClosestLocationByGeoLocation: isLocating } = useLocationContext();
  const [sessionId, setSessionId] = useState<string>();

  useIsFocusedEffect(() => {
    latestId += 1;
    setSessionId(String(latestId));
  });
  useIsFocusedEffect(() => {
    // A session keeps to the site that it begins with: right after the start of the app that isn't known yet.
    if (sessionId && sessionId !== checkoutSessionId && !isLocating) initializeSession(sessionId);
  }, [sessionId, isLocating]);

  return sessionId;
}
