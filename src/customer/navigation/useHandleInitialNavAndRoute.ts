import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppModeContext, useBrandingContext, useIsAttendant, useIsSiteLead } from '@/core';
import { useDeepLinkContext } from '@/customer/links/DeepLinkContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useInitialPageContext } from './InitialPageContext';
import { useHandleAttendantModeNav } from './useHandleAttendantModeNav';
import { useHandleDeepLinkNav } from './useHandleDeepLinkNav';
import { useLinkPlan } from './useLinkPlan';

/** Names the tab to open first. From there a link is followed, or else staff are taken on into the attendant app. */
export function useHandleInitialNavAndRoute() {
  const { initialPage } = useInitialPageContext();
  const { initialBottomTab, initialMoreOption, queryParams } = useDeepLinkContext();
  const plan = useLinkPlan();
  const followLink = useEffectEvent(useHandleDeepLinkNav());
  const enterAttendantMode = useEffectEvent(useHandleAttendantModeNav());
  const isForStaff = useIsForStaff();
  // Whoever came by a link, or has been taken on once, isn't taken away from where they are.
  const isHandled = useRef(false);

  useEffect(() => {
    if (initialBottomTab || initialMoreOption || queryParams) {
      isHandled.current = true;
      followLink();
    }
  }, [initialBottomTab, initialMoreOption, queryParams]);

  useEffect(() => {
    if (isForStaff && !initialPage && !isHandled.current) {
      isHandled.current = true;
      enterAttendantMode();
    }
  }, [isForStaff, initialPage]);

  return { initialRoute: initialPage ?? plan?.tab?.screen ?? 'Home' };
}

/** Whether this sign-in is one for the attendant app. */
function useIsForStaff() {
  const { autoNavToAttendantMode } = useAppModeContext();
  const { attendantModeConfiguration } = useBrandingContext();
  const { currentLocation, loadingLocations, loadingUserLocation } = useLocationContext();
  const isAttendant = useIsAttendant();
  const isSiteLead = useIsSiteLead();

  return Boolean(
    autoNavToAttendantMode &&
      attendantModeConfiguration?.auto_nav_to_attendant_mode_on_login &&
      (isAttendant || isSiteLead) &&
      currentLocation &&
      !loadingLocations &&
      !loadingUserLocation,
  );
}
