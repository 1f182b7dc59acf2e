import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useWashWizardSession } from '@/customer/wash-wizard/WashWizardSessionContext';
import { useGarageContext } from '@/features/garage/GarageContext';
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
  const { account } = useAccountData();
  const hasVehicles = useGarageContext().garageState.accountId === account.external_id__c;
  const [sessionId, setSessionId] = useState<string>();

  const isFocused = useIsFocused();
  const [wasFocused, setWasFocused] = useState(isFocused);
  if (isFocused !== wasFocused) {
    setWasFocused(isFocused);
    // Already the first drawing of a visit must not take the session before for its own.
    if (isFocused) setSessionId(undefined);
  }

  useIsFocusedEffect(() => {
    latestId += 1;
    setSessionId(String(latestId));
  });
  useIsFocusedEffect(() => {
    // A session keeps to the site that it begins with, and washes the selected vehicle. Right after the start of the app
    // neither is known.
    if (sessionId && sessionId !== checkoutSessionId && !isLocating && hasVehicles) initializeSession(sessionId);
  }, [sessionId, isLocating, hasVehicles]);

  return sessionId;
}
