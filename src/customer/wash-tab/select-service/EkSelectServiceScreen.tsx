import { useNavigation } from '@react-navigation/native';
import { ActivityIndicator } from 'react-native-paper';
import { EConfigurableText } from '@/common';
import { TEST_IDS, useBrandingContext, useConfigurableText, useImpersonationModeHelpers } from '@/core';
import { LocationAndVehicleDetails } from '@/customer/garage/LocationAndVehicleDetails';
import { openWashTab } from '@/customer/wash-tab/openWashTab';
import { getCodeRoute } from '@/customer/wash-wizard/getCodeRoute';
import { openWashWizard } from '@/customer/wash-wizard/openWashWizard';
import type { IncompleteActivity } from '@/features/activity/UserActivity';
import { useUserActivity } from '@/features/activity/useUserActivity';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { Site } from '@/features/locations/Site';
import { useLocationHours } from '@/features/site-hours/useLocationHours';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import type { CodeScreenParams } from '@/features/wash-checkout/CodeScreenParams';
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
        {text(EConfigurableText.SelectAServiceHeader) || 'Select a Service'}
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

/** There may be nothing to choose: the site is closed or sells nothing, or the customer has a code that isn't used yet. */
function useLeadElsewhere(location: Site, hours: ReturnType<typeof useLocationHours>) {
  const { info } = useBrandingContext();
  const { currentLocation } = useLocationContext();
  const { incompleteActivity } = useUserActivity();
  const navigation = useNavigation();
  const { isLocationOpen, loadingLocationHours, showLocationClosedModal } = hours;

  useIsFocusedEffect(() => {
    if (loadingLocationHours) return;
    if (currentLocation && !isLocationOpen) {
      showLocationClosedModal(() => navigation.canGoBack() && navigation.goBack());
      return;
    }
    if (!location.allow_retail_wash_sales) openWashTab('SalesDisabled');
    if (info?.show_wash_code_until_wash_complete && incompleteActivity) {
      openWashWizard({
        screen: getCodeRoute(incompleteActivity, location, currentLocation),
        params: describeWash(incompleteActivity),
      });
    }
  }, [incompleteActivity, info, location.id, currentLocation?.id, isLocationOpen, loadingLocationHours]);
}

function describeWash(activity: IncompleteActivity): CodeScreenParams {
  const { codeWashTypeAddOnsAvailable, mobileUserActivity: wash } = activity;
  return {
    code: activity,
    addOns: (codeWashTypeAddOnsAvailable ?? []).flatMap(
      ({ washTypeAddOnAvailable }) => washTypeAddOnAvailable?.addOn ?? [],
    ),
    tipAmount: 0,
    isMemberWash: wash?.pay_per_service__c === false,
    remoteWashId: wash?.remoteWashes?.[0]?.id,
    storedWashId: wash?.stored_wash_id,
  };
}
