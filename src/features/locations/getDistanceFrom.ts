import { getPreciseDistance } from 'geolib';
import type { Site } from './Site';

/** In metres; nothing for a site without coordinates. */
export function getDistanceFrom({ coords }: { coords: { latitude: number; longitude: number } }, site: Site) {
  const { geolocation__latitude__s: latitude, geolocation__longitude__s: longitude } = site;
  if (typeof latitude !== 'number' || typeof longitude !== 'number') return undefined;
  return getPreciseDistance(coords, { latitude, longitude });
}
