import { useLoyaltyContext } from '@/customer/loyalty/LoyaltyContext';
import { useIsFocusedEffect, useRefreshEffect } from '@/ui';
import { EkHomeScreenLoyaltyCard } from './EkHomeScreenLoyaltyCard';

/** The points, loaded anew each time the customer comes home. The tenant may start or end its programme meanwhile. */
export function HomeLoyalty() {
  const { isLoyaltyActive, loadingLoyalty, refreshLoyalty } = useLoyaltyContext();

  const refresh = () => {
    refreshLoyalty();
  };
  useRefreshEffect(refresh);
  useIsFocusedEffect(() => {
    if (!loadingLoyalty) refresh();
  });

  return isLoyaltyActive && <EkHomeScreenLoyaltyCard />;
}
