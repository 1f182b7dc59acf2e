import { useRef } from 'react';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useSiteSellsPlans } from '@/features/locations/useSiteSellsPlans';
import { useCloseWizard, useIsFocusedEffect } from '@/ui';

/** Tells that no memberships are sold here. Whoever comes back from being told so leaves the sign-up. */
export function useGoWhereNothingIsSold() {
  const navigation = useRootNavigation();
  const leave = useCloseWizard();
  const isTold = useRef(false);
  const isSold = useSiteSellsPlans();

  useIsFocusedEffect(() => {
    if (isSold) return;
    if (isTold.current) leave();
    else navigation.navigate(ERootScreens.PlanRoot, { screen: 'SalesDisabled' });
    isTold.current = true;
  }, [isSold]);
}
