import { useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { TEST_IDS, useModal, useOnChange, useZudThemeContext } from '@/core';
import { type MapHandle, MapMarker, type MapRegion, MapView } from '@/sdk/maps';
import {
  EkRefreshControl,
  useGetDeviceType,
  useOneAtATime,
  ZudContainer,
  ZudLoadingIndicator,
  ZudText,
  ZudTextInput,
} from '@/ui';
import { useLocationContext } from './LocationContext';
import { LocationsScrollableListWrapper } from './LocationsScrollableListWrapper';
import type { SiteWithDistance } from './Site';
import { _getDefaultRegion, _reorderLocations, findMarkers } from './siteMap';
import { useSearchLocation } from './useSearchLocation';

type LocationsSearchableMapListProps = {
  onLocationPress?: (location: SiteWithDistance) => unknown;
  /** Shown in place of all sites. */
  customLocations?: SiteWithDistance[];
  headerConfig?: { headerText: string };
};

/** Where customers pick a site: on a map, by an address, or from the list below. */
export function LocationsSearchableMapList({
  onLocationPress,
  customLocations,
  headerConfig,
}: LocationsSearchableMapListProps) {
  const { locationsWithDistance, userLocation, refreshLocations } = useLocationContext();
  const { images } = useZudThemeContext();
  const { showError } = useModal();
  const { isLow } = useGetDeviceType();
  const refresh = useOneAtATime();
  const map = useRef<MapHandle>(null);

  const locations = customLocations ?? locationsWithDistance;
  const defaultRegion = _getDefaultRegion(locations, userLocation?.coords);
  const [region, setRegion] = useState(defaultRegion);
  const [selectedLocation, setSelectedLocation] = useState<SiteWithDistance>();
  const [searchText, setSearchText] = useState('');
  const { coordsFromSearch, loadingCoordsFromSearch, setCoordsFromSearch, retryGetCoordsFromSearch } =
    useSearchLocation(searchText, locations);

  const show = (next: MapRegion, location?: SiteWithDistance, duration = 0) => {
    map.current?.moveTo(next, duration);
    setRegion(next);
    setSelectedLocation(location);
  };

  const search = async () => {
    Keyboard.dismiss();
    if (!searchText.trim()) return;

    const place = await retryGetCoordsFromSearch();
    if (place) {
      const { latitude, longitude } = place;
      show({ ...region, latitude, longitude }, _reorderLocations(place, locations)[0]);
    } else if (place === null) {
      showError('Address could not be found', 'Not Found');
    }
  };

  const reset = () => {
    Keyboard.dismiss();
    setSearchText('');
    setCoordsFromSearch(undefined);
    show(defaultRegion, locations[0]);
  };

  const hasLocations = locations.length > 0;
  const [openedEmpty] = useState(!hasLocations);
  useOnChange(() => {
    // A map that opened before the sites were there shows some sea.
    if (hasLocations && openedEmpty && !coordsFromSearch) show(defaultRegion);
  }, [hasLocations]);

  const markers = findMarkers(coordsFromSearch ? _reorderLocations(coordsFromSearch, locations) : locations, region);

  return (
    <ZudContainer flex={1} alignItems="center" gap={6}>
      <View testID={TEST_IDS.LocationsSearchableMapList_View_MapView} style={{ width: '100%' }}>
        <MapView
          ref={map}
          testID={TEST_IDS.LocationsSearchableMapList_MapView}
          accessibilityLabel="GPS location map"
          height={isLow ? 200 : 350}
          initialRegion={region}
          onRegionChangeComplete={setRegion}
          userPosition={userLocation?.coords}
        >
          {markers.map(({ site, position }) => (
            <MapMarker
              key={site.id}
              testID={TEST_IDS.LocationsSearchableMapList_Marker}
              imageTestID={TEST_IDS.LocationsSearchableMapList_Image}
              position={position}
              title={site.name}
              description={[site.street1__c, site.city__c, site.state__c, site.zip_code__c].join(' ')}
              image={images.LocationMapMarker}
              size={40}
              lift={18}
              onPress={() => show({ ...region, ...position }, site, MARKER_MOVE_MS)}
            />
          ))}
        </MapView>
        <ZudContainer
          position="absolute"
          positionLocation={{ location: 'top', spacing: 2 }}
          fullWidth
          paddingHorizontal={2}
        >
          <ZudTextInput
            testID={TEST_IDS.LocationsSearchableMapList_TextInput_ZipCityState}
            placeholder="Zip Code or City & State"
            accessibilityLabel="Enter Zip code or city and state"
            value={searchText}
            onChangeText={setSearchText}
            handleInputSubmit={search}
            iconLeft={{ name: 'magnify', color: 'primary', onPress: search, accessibilityLabel: 'Search' }}
            iconRight={{ name: 'close', color: 'primary', onPress: reset, accessibilityLabel: 'Clear search' }}
          />
          <ZudLoadingIndicator loading={loadingCoordsFromSearch} />
        </ZudContainer>
      </View>
      {headerConfig && (
        <ZudText.BodyLg fontWeight="bold" color="black" align="center">
          {headerConfig.headerText}
        </ZudText.BodyLg>
      )}
      <LocationsScrollableListWrapper
        customLocations={customLocations}
        onLocationPress={onLocationPress}
        selectedLocation={selectedLocation}
        refreshControl={
          <EkRefreshControl
            testID={TEST_IDS.LocationsSearchableMapList_EkRefreshControl}
            refreshing={refresh.isBusy}
            onRefresh={() => refresh.run(refreshLocations)}
          />
        }
        flatListStyle={{ flex: 1, width: '100%' }}
      />
    </ZudContainer>
  );
}

const MARKER_MOVE_MS = 1000;
