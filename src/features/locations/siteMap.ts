import type { MapPoint, MapRegion } from '@/sdk/maps';
import { getDistanceFrom } from './getDistanceFrom';
import type { SiteWithDistance } from './Site';

/** Around the user, else around the first site. */
export function _getDefaultRegion([first]: SiteWithDistance[], user?: MapPoint): MapRegion {
  return {
    latitude: user?.latitude ?? first?.geolocation__latitude__s ?? 0,
    longitude: user?.longitude ?? first?.geolocation__longitude__s ?? 0,
    latitudeDelta: 0.4,
    longitudeDelta: 0.4,
  };
}

/** The nearest to the point first. Their distances to the user stay. */
export function _reorderLocations(point: MapPoint, locations: SiteWithDistance[]) {
  const distances = new Map(
    locations.map(site => [site, getDistanceFrom({ coords: point }, site) ?? Number.POSITIVE_INFINITY]),
  );
  return [...locations].sort((one, other) => compare(distances.get(one), distances.get(other)));
}

// The difference of two infinite distances is no number.
function compare(one = 0, other = 0) {
  if (one === other) return 0;
  return one < other ? -1 : 1;
}

/** The first sites in and around the visible area, so that a short move of the map finds them there already. */
export function findMarkers(locations: SiteWithDistance[], region: MapRegion) {
  return locations.flatMap(site => findMarker(site, region) ?? []).slice(0, MOST_MARKERS);
}

const MOST_MARKERS = 30;

function findMarker(site: SiteWithDistance, region: MapRegion) {
  const { geolocation__latitude__s: latitude, geolocation__longitude__s: longitude } = site;
  if (typeof latitude !== 'number' || typeof longitude !== 'number') return undefined;
  const isNear =
    Math.abs(latitude - region.latitude) <= region.latitudeDelta &&
    Math.abs(longitude - region.longitude) <= region.longitudeDelta;
  return isNear ? { site, position: { latitude, longitude } } : undefined;
}
