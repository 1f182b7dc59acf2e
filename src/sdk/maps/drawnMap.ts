import type { MapPoint, MapRegion } from './MapProps';

export type MapSize = { width: number; height: number };

/** The smallest area of the map's shape that holds the region. */
export function fitRegion(region: MapRegion, size?: MapSize): MapRegion {
  if (!size?.width || !size.height) return region;
  const { latitude, latitudeDelta, longitudeDelta } = region;
  // A degree of longitude gets shorter toward the poles.
  const stretch = Math.cos((latitude * Math.PI) / 180) * (size.height / size.width);
  return {
    ...region,
    latitudeDelta: Math.max(latitudeDelta, longitudeDelta * stretch),
    longitudeDelta: Math.max(longitudeDelta, latitudeDelta / stretch),
  };
}

export function panRegion(from: MapRegion, size: MapSize, x: number, y: number): MapRegion {
  return {
    ...from,
    latitude: from.latitude + (y / size.height) * from.latitudeDelta,
    longitude: from.longitude - (x / size.width) * from.longitudeDelta,
  };
}

export function zoomRegion(region: MapRegion, factor: number): MapRegion {
  return {
    ...region,
    latitudeDelta: region.latitudeDelta * factor,
    longitudeDelta: region.longitudeDelta * factor,
  };
}

/** Where a point stands in the map. */
export function toOffset({ latitude, longitude }: MapPoint, region: MapRegion) {
  return {
    left: toPercent(0.5 + (longitude - region.longitude) / region.longitudeDelta),
    top: toPercent(0.5 - (latitude - region.latitude) / region.latitudeDelta),
  };
}

/** A grid that stays in place when the map moves, and gets finer when it is zoomed. */
export function toStreets(region: MapRegion) {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  return [
    ...toSteps(longitude, longitudeDelta).map(step => ({
      key: `${step} east`,
      left: toOffset({ latitude, longitude: step }, region).left,
      top: 0,
      width: 3,
      height: '100%' as const,
    })),
    ...toSteps(latitude, latitudeDelta).map(step => ({
      key: `${step} north`,
      left: 0,
      top: toOffset({ latitude: step, longitude }, region).top,
      width: '100%' as const,
      height: 3,
    })),
  ];
}

function toSteps(middle: number, delta: number) {
  const distance = 2 ** Math.round(Math.log2(delta / 6));
  const first = Math.ceil((middle - delta / 2) / distance);
  const count = Math.floor((middle + delta / 2) / distance) - first + 1;
  return Array.from({ length: count }, (_, index) => (first + index) * distance);
}

const toPercent = (part: number) => `${part * 100}%` as const;
