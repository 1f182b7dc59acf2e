import { useRef } from 'react';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useCloseWizard, useIsFocusedEffect } from '@/ui';

/** Not every site sells memberships. Whoever comes back from being told so leaves the sign-up. */
export function useGoWhereNothingIsSold() {
  const { closestLocationByGeoLocation } = useLocationContext();
  const navigation = useRootNavigation();
  const leave = useCloseWizard();
  const isTold = useRef(false);
  const isSold = !closestLocationByGeoLocation || closestLocationByGeoLocation.allow_membership_sales === true;

  useIsFocusedEffect(() => {
    if (isSold) return;
    if (isTold.current) leave();
    else navigation.navigate(ERootScreens.PlanRoot, { screen: 'SalesDisabled' });
    isTold.current = true;
  }, [isSold]);
}
