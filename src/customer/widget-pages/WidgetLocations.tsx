import { StyleSheet, View } from 'react-native';
import { TEST_IDS } from '@/core';
import { useGoToInitialWashScreen } from '@/customer/home/useGoToInitialWashScreen';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { EkLocationsList } from '@/features/locations/EkLocationsList';
import { LocationsService } from '@/features/locations/LocationsService';
import type { SiteWithDistance } from '@/features/locations/Site';
import { useCanUseComingSoonLocations } from '@/features/locations/useCanUseComingSoonLocations';
import type { WidgetLocationsConfig } from './WidgetPageConfig';

export function WidgetLocations({ configuration: { count = 10, sortMode } }: { configuration: WidgetLocationsConfig }) {
  const canUseComingSoonLocations = useCanUseComingSoonLocations();
  const navigation = useRootNavigation();
  const goToWash = useGoToInitialWashScreen();

  const open = (site: SiteWithDistance) => {
    // Below the details, so that who closes them at the site can wash.
    if (LocationsService.isActiveLocationInRadius(site, canUseComingSoonLocations)) goToWash();
    navigation.navigate(ERootScreens.LocationsRoot, {
      screen: 'LocationDetails',
      params: { locationName: site.name, locationId: String(site.id) },
    });
  };

  return (
    <View testID={TEST_IDS.WidgetLocations_View_Ancestor} style={styles.block}>
      <EkLocationsList take={count} sortMode={sortMode} onLocationPress={open} />
    </View>
  );
}

const styles = StyleSheet.create({ block: { padding: 16, backgroundColor: 'white' } });
