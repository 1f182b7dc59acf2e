import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useHasWashTab } from '@/customer/routes/useHasWashTab';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { LocationsService } from '@/features/locations/LocationsService';
import type { SiteWithDistance } from '@/features/locations/Site';
import { useCanUseComingSoonLocations } from '@/features/locations/useCanUseComingSoonLocations';
import { useGoToInitialWashScreen } from './useGoToInitialWashScreen';

/** A press on the site where the customer is starts a wash. Any other shows what there is to know of it. */
export function useOpenSite() {
  const canUseComingSoonLocations = useCanUseComingSoonLocations();
  const navigation = useRootNavigation();
  const goToWash = useGoToInitialWashScreen();
  const hasWashTab = useHasWashTab();

  return (site: SiteWithDistance) => {
    if (hasWashTab && LocationsService.isActiveLocationInRadius(site, canUseComingSoonLocations)) {
      goToWash();
    } else {
      navigation.navigate(ERootScreens.LocationsRoot, {
        screen: 'LocationDetails',
        params: { locationName: site.name, locationId: String(site.id) },
      });
    }
  };
}
