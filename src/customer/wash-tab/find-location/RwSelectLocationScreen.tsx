import { useIsFocused } from '@react-navigation/native';
import { EBrandingImage, EConfigurableText } from '@/common';
import { useConfigurableText, useModal, useOnChange, useZudThemeContext } from '@/core';
import { openWashTab } from '@/customer/routes/openWashTab';
import { useFleetRemoteWashValidation } from '@/customer/wash-wizard/useFleetRemoteWashValidation';
import { useWashWizardSession } from '@/customer/wash-wizard/WashWizardSessionContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import { LocationsSearchableMapList } from '@/features/locations/LocationsSearchableMapList';
import type { SiteWithDistance } from '@/features/locations/Site';
import { openAppSettings } from '@/sdk/app-settings';
import { ZudButton, ZudLoadingIndicator } from '@/ui';

/** Where customers who are at no site choose one for the wash that they buy now. */
export function RwSelectLocationScreen() {
  const { locations, locationsWithDistance, closestLocationByGeoLocation, hiddenPosition } = useLocationContext();
  const { setRemoteWashLocation } = useWashWizardSession();
  const { allowRemoteWashPurchases, validateIsRemoteWashPurchaseAllowed } = useFleetRemoteWashValidation();
  const { inform } = useModal();
  const { images } = useZudThemeContext();
  const text = useConfigurableText();

  useOnChange(() => {
    if (!validateIsRemoteWashPurchaseAllowed()) openWashTab('LocationNotFound');
  }, [allowRemoteWashPurchases]);

  const choose = ({ id, ...site }: SiteWithDistance) => {
    if (!validateIsRemoteWashPurchaseAllowed()) return;
    // The wash is sold at the prices of the region where the customer is.
    if ((site.price_group_id__c ?? null) !== (closestLocationByGeoLocation?.price_group_id__c ?? null)) {
      inform({
        image: images[EBrandingImage.RemoteWashPickCloserLocation],
        titleText: '',
        bodyText: text(
          EConfigurableText.RemoteWashSelectedLocationTooFarAway,
          'Washes are sold ahead for the sites around you. Please choose a closer one.',
        ),
      });
      return;
    }
    const location = locations.find(record => record.id === id);
    if (!location) return;
    setRemoteWashLocation(location);
    openWashTab('SelectService', { location });
  };

  // Two maps at once are too much for some phones.
  if (!useIsFocused()) return <ZudLoadingIndicator size="lg" />;
  return (
    <>
      {hiddenPosition === 'approximate' && (
        <ZudButton
          buttonType="text"
          size="sm"
          iconLeft="map-marker"
          label="At a site? Turn on precise location"
          onPress={openAppSettings}
        />
      )}
      <LocationsSearchableMapList
        customLocations={locationsWithDistance.filter(({ coming_soon__c }) => !coming_soon__c)}
        onLocationPress={choose}
      />
    </>
  );
}
