import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useConfiguration, useImpersonationModeHelpers } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useMemberContext } from '@/customer/plans/MemberContext';
import { useHasLeftSite } from '@/customer/wash-wizard/useHasLeftSite';
import { useWashWizardSession } from '@/customer/wash-wizard/WashWizardSessionContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import { RefreshLocationEvent } from '@/features/locations/RefreshLocationEvent';
import { useIsFocusedEffect } from '@/ui';

let latestId = 0;

/**
 * Starts a session of the wash wizard each time the calling screen comes to the front, and gives its id. What the wizard
 * holds belongs to this visit only once it has that id. While the customer looks at the screen, the session follows them
 * from site to site, and another one begins when their membership changes: what is free depends on it.
 */
export function useInitiliazeWashWizardSessionOnFocus() {
  const { checkoutSessionId, initializeSession, followCustomer } = useWashWizardSession();
  const { loadingClosestLocationByGeoLocation: isLocating } = useLocationContext();
  const hasLeftSite = useHasLeftSite();
  const { isUserImpersonateMode } = useImpersonationModeHelpers();
  // Staff who act for a customer may have selected none.
  const isVehicleKnown = useGarageContext().selectedVehicleId !== undefined || isUserImpersonateMode;
  const membership = useMembership();
  const [visitId, setVisitId] = useState<string>();
  const sessionId = visitId && [visitId, membership].join();

  const isFocused = useIsFocused();
  const [wasFocused, setWasFocused] = useState(isFocused);
  if (isFocused !== wasFocused) {
    setWasFocused(isFocused);
    // Already the first drawing of a visit must not take the session before for its own.
    if (isFocused) setVisitId(undefined);
  }

  useIsFocusedEffect(() => {
    latestId += 1;
    setVisitId(String(latestId));
  });
  useIsFocusedEffect(() => {
    // A session keeps to the site that it begins with, and washes the selected vehicle. Right after the start of the app
    // neither is known.
    if (sessionId && sessionId !== checkoutSessionId && !isLocating && isVehicleKnown) initializeSession(sessionId);
  }, [sessionId, isLocating, isVehicleKnown]);

  const isElsewhere = hasLeftSite && sessionId === checkoutSessionId;
  useIsFocusedEffect(() => {
    if (isElsewhere) followCustomer();
  }, [isElsewhere]);

  const { currentState } = useConfiguration().app;
  useIsFocusedEffect(() => {
    // Who looks at the app again may have driven on.
    if (currentState === 'active') RefreshLocationEvent.emit();
  }, [currentState]);

  return sessionId;
}

/** A membership may change while the app lies in the background: staff can sell a plan, too. */
function useMembership() {
  const { billingStatus, memberPriceId } = useMemberContext();
  const { pauseStatus } = useAccountData().subscriptionPauseStatus;
  return [billingStatus, memberPriceId, pauseStatus].join();
}
