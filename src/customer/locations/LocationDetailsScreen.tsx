import type { ComponentProps, PropsWithChildren } from 'react';
import { ScrollView, View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import {
  openContactLink,
  openWebBrowserAsync,
  TEST_IDS,
  useBrandingContext,
  useZudTheme,
  useZudThemeContext,
} from '@/core';
import type { Site, SiteWithDistance } from '@/features/locations/Site';
import { useOpenMapsToNavigate } from '@/features/locations/useOpenMapsToNavigate';
import { ZudLocationInfo } from '@/features/locations/ZudLocationInfo';
import { MapMarker, type MapPoint, MapView } from '@/sdk/maps';
import { EkFullWidthImage, EkRichText, EkText, EkTextBanner, EkTouchableAccent, Icon } from '@/ui';

type LocationDetailsScreenProps = {
  /** Missing while the sites are on their way. */
  location?: SiteWithDistance;
  isLoadingDistance?: boolean;
  userPosition?: MapPoint;
};

/** All that there is to know of one site before one drives there. */
export function LocationDetailsScreen({ location, isLoadingDistance, userPosition }: LocationDetailsScreenProps) {
  const { colors } = useZudTheme();
  return (
    <ScrollView style={{ backgroundColor: colors.surface }}>
      {/* A map keeps to the region that it began with. */}
      <SiteMap key={location?.id} location={location} userPosition={userPosition} />
      {location ? (
        <SiteRows location={location} isLoadingDistance={isLoadingDistance} />
      ) : (
        <ActivityIndicator
          testID={TEST_IDS.LocationDetailsScreen_ActivityIndicator}
          accessibilityLabel="Loading"
          size="large"
          style={{ padding: 32 }}
        />
      )}
    </ScrollView>
  );
}

function SiteMap({ location, userPosition }: Pick<LocationDetailsScreenProps, 'location' | 'userPosition'>) {
  const { images } = useZudThemeContext();
  const position = findPosition(location);
  return (
    <MapView
      accessibilityLabel="GPS location map"
      height={250}
      initialRegion={{ ...(position ?? userPosition ?? NOWHERE), latitudeDelta: 0.02, longitudeDelta: 0.02 }}
      onRegionChangeComplete={() => {}}
      userPosition={userPosition}
    >
      {location && position && (
        <MapMarker
          position={position}
          title={location.name}
          description={location.street1__c ?? ''}
          image={images.LocationMapMarker}
          size={40}
          lift={18}
          showsTitle
        />
      )}
    </MapView>
  );
}

const NOWHERE: MapPoint = { latitude: 0, longitude: 0 };

function findPosition(site?: Site): MapPoint | undefined {
  const { geolocation__latitude__s: latitude, geolocation__longitude__s: longitude } = site ?? {};
  return typeof latitude === 'number' && typeof longitude === 'number' ? { latitude, longitude } : undefined;
}

function SiteRows({ location, isLoadingDistance }: { location: SiteWithDistance; isLoadingDistance?: boolean }) {
  const { openMapsToNavigate } = useOpenMapsToNavigate();
  const { info } = useBrandingContext();
  const { phone_number__c: phone, location_hours__c: hours, directions__c: directions } = location;
  const website = location.location_specific_url || info?.website_url__c;

  return (
    <View style={{ width: '100%', maxWidth: 600, alignSelf: 'center' }}>
      <View style={{ padding: 16 }}>
        <ZudLocationInfo
          location={location}
          isLoadingLocation={isLoadingDistance}
          showRightArrow
          onCardPress={openMapsToNavigate}
        />
      </View>
      {phone && (
        <ClickableRow
          icon="phone"
          iconTestID={TEST_IDS.LocationDetailsScreen_AdjustedIcon_Phone}
          onPress={() => openContactLink(`tel:${phone}`)}
        >
          <EkText testID={TEST_IDS.LocationDetailsScreen_EkText_PhoneNo}>{phone}</EkText>
        </ClickableRow>
      )}
      <Row icon="clock-outline" iconTestID={TEST_IDS.LocationDetailsScreen_AdjustedIcon_Clock}>
        <EkRichText testID={TEST_IDS.LocationDetailsScreen_EkRichText_Hours} html={hours || 'Open 24 hours'} />
      </Row>
      {website && (
        <ClickableRow
          icon="web"
          iconTestID={TEST_IDS.LocationDetailsScreen_AdjustedIcon_Web}
          onPress={() =>
            openWebBrowserAsync(website).catch(() => {
              // Reported. The address can be read.
            })
          }
        >
          <EkText testID={TEST_IDS.LocationDetailsScreen_EkText_URL}>{website}</EkText>
        </ClickableRow>
      )}
      {location.image_url__c && (
        <View testID={TEST_IDS.LocationDetailsScreen_Row_LocImage}>
          <EkFullWidthImage uri={location.image_url__c} />
        </View>
      )}
      {directions && (
        <EkTextBanner testID={TEST_IDS.LocationDetailsScreen_EkTextBanner_LocDirections}>{directions}</EkTextBanner>
      )}
    </View>
  );
}

type RowProps = PropsWithChildren<{ icon: string; iconTestID: string; testID?: string }>;

function ClickableRow({ onPress, ...row }: RowProps & Pick<ComponentProps<typeof EkTouchableAccent>, 'onPress'>) {
  return (
    <EkTouchableAccent testID={TEST_IDS.LocationsDetailScreen_EkTouchableAccent_ClickableRow} onPress={onPress}>
      <Row testID={TEST_IDS.LocationsDetailScreen_PaddedRow_ClickableRow} {...row} />
    </EkTouchableAccent>
  );
}

function Row({ icon, iconTestID, testID = TEST_IDS.LocationDetailsScreen_PaddedRow, children }: RowProps) {
  return (
    <View
      testID={testID}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: 16,
        minHeight: 48,
        paddingHorizontal: 24,
        paddingVertical: 8,
      }}
    >
      <Icon testID={iconTestID} name={icon} />
      <View style={{ flex: 1 }}>{children}</View>
    </View>
  );
}
