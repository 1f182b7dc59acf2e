import { useNavigation } from '@react-navigation/native';
import { ActivityIndicator } from 'react-native-paper';
import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText, useImpersonationModeHelpers } from '@/core';
import { LocationAndVehicleDetails } from '@/customer/garage/LocationAndVehicleDetails';
import { openWashTab } from '@/customer/routes/openWashTab';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { Site } from '@/features/locations/Site';
import { useLocationHours } from '@/features/site-hours/useLocationHours';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { EkTitle, useIsFocusedEffect } from '@/ui';
import { SelectServiceContent } from './SelectServiceContent';

/** What there is to get at a site. */
export function EkSelectServiceScreen({ location }: { location: Site }) {
  const { isGuestMode } = useImpersonationModeHelpers();
  const { washData, loading, refreshWashData } = useGetWashContext();
  const { currentLocation } = useLocationContext();
  const hours = useLocationHours(currentLocation);
  const text = useConfigurableText();
  useLeadElsewhere(location, hours);

  if (!loading && !washData) return <SomethingWentWrongScreen retry={refreshWashData} />;
  if (!loading && !washData?.length) return <SomethingWentWrongScreen customText={NO_WASHES} />;
  return (
    <LocationAndVehicleDetails location={location} disabled={isGuestMode}>
      <EkTitle
        testID={TEST_IDS.SelectServiceScreen_EkTitle_SelectServiceHeaderDyn}
        role="heading"
        style={{ textAlign: 'center', marginTop: 16 }}
      >
        {text(EConfigurableText.SelectAServiceHeader, 'Select a Service')}
      </EkTitle>
      {loading || hours.loadingLocationHours || !washData ? (
        <ActivityIndicator
          testID={TEST_IDS.SelectServiceContent_ActivityIndicator}
          accessibilityLabel="Loading"
          size={40}
          style={{ margin: 32 }}
        />
      ) : (
        <SelectServiceContent location={location} washData={washData} />
      )}
    </LocationAndVehicleDetails>
  );
}

const NO_WASHES = 'There are no washes available for this location and product. Please contact an admin.';

/** There may be nothing to choose: the site is closed or sells nothing. */
function useLeadElsewhere(location: Site, hours: ReturnType<typeof useLocationHours>) {
  const { currentLocation } = useLocationContext();
  const navigation = useNavigation();
  const { isLocationOpen, loadingLocationHours, showLocationClosedModal } = hours;

  useIsFocusedEffect(() => {
    if (loadingLocationHours) return;
    if (currentLocation && !isLocationOpen) {
      showLocationClosedModal(() => navigation.canGoBack() && navigation.goBack());
      return;
    }
    if (!location.allow_retail_wash_sales) openWashTab('SalesDisabled');
  }, [location.id, currentLocation?.id, isLocationOpen, loadingLocationHours]);
}
