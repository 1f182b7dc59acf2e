import { EIntegrationKeys } from '@/common';
import { useBrandingContext, useIntegrationContext } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import { createTabs } from './createTabs';
import { useBottomTabCounts } from './useBottomTabCounts';

/** The tenant's tabs, as far as the account and the closest site allow them. */
export function useBottomTabScreens() {
  const { bottomTabMenuOptions } = useBrandingContext();
  const { activeIntegrationsByKey } = useIntegrationContext();
  const { isFleetOrFleetPayPerWash } = useAccountData();
  const { closestLocationByGeoLocation: site } = useLocationContext();
  const counts = useBottomTabCounts();

  const isAllowed = new Map<string, unknown>([
    ['KrsRewardsBottom', activeIntegrationsByKey[EIntegrationKeys.KRS]],
    ['GiftCardsBottom', !isFleetOrFleetPayPerWash && (!site || site.allow_gift_card_sales)],
    ['PrepaidWashesBottom', !site || site.allow_prepaid_wash_sales],
  ]);

  const options = bottomTabMenuOptions.filter(({ name }) => !isAllowed.has(name) || isAllowed.get(name));
  return createTabs(options, counts);
}
