import { compareTexts } from '@/common';
import type { PositionFix } from '@/sdk/location';
import { getDistanceFrom } from './getDistanceFrom';
import type { Site, SiteWithDistance } from './Site';

/** The sites with their distance from the position: the nearest first, those without a distance last, equals by name. */
export function mapLocationWithDistance(
  sites: readonly Site[] | null | undefined,
  position?: PositionFix,
  take?: number,
): SiteWithDistance[] {
  return (sites ?? [])
    .map(site => ({ ...site, distanceToUser: position && getDistanceFrom(position, site) }))
    .sort((one, other) => compareDistances(one, other) || compareTexts(one.name, other.name))
    .slice(0, take);
}

function compareDistances({ distanceToUser: one }: SiteWithDistance, { distanceToUser: other }: SiteWithDistance) {
  if (one === undefined || other === undefined) return Number(one === undefined) - Number(other === undefined);
  return one - other;
}
