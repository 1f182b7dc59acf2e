import { Image, View } from 'react-native';
import { TEST_IDS } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import { ZudLocationInfo } from '@/features/locations/ZudLocationInfo';

/** The site of the wash, and the way there. A press tells more of it. */
export function LocationDetailsCard() {
  const { wizardLocation } = useGetWashContext();
  const { locationsWithDistance } = useLocationContext();
  const { isChargePerVehicle } = useAccountData();
  const navigation = useRootNavigation();
  const site = locationsWithDistance.find(({ id }) => id === wizardLocation?.id) ?? wizardLocation;
  if (!site) return null;

  const openDetails = () =>
    navigation.navigate(ERootScreens.LocationsRoot, {
      screen: 'LocationDetails',
      params: { locationName: site.name, locationId: String(site.id) },
    });

  return (
    <View testID={TEST_IDS.LocationDetailsCard_Card_OnPressNavToLoc}>
      {/* Where the vehicle has a picture, that is enough. */}
      {!isChargePerVehicle && !!site.image_url__c && (
        <Image
          testID={TEST_IDS.LocationDetailsCard_CardCover_LocationCardImage}
          source={{ uri: site.image_url__c }}
          resizeMode="cover"
          style={{ width: '100%', height: 160, borderRadius: 8, marginBottom: 8 }}
        />
      )}
      <ZudLocationInfo
        testID={TEST_IDS.LocationDetailsCard_EkLocationInfo}
        location={site}
        showGetDirections
        onCardPress={openDetails}
      />
    </View>
  );
}
