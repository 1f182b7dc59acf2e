import { compareTexts } from '@/common';
import { useLocationContext } from './LocationContext';
import type { SiteWithDistance } from './Site';

export type SortAndTakeOptions = {
  /** All unless it is above 0. */
  take?: number;
  /** "ALPHABETICAL", or anything else for the nearest first. */
  sortMode?: string;
  /** Shown in place of all sites. */
  customLocations?: SiteWithDistance[];
};

export function useSortAndTakeLocations({ customLocations, take, sortMode }: SortAndTakeOptions) {
  const { locationsWithDistance, currentLocation } = useLocationContext();
  return sortAndTakeLocations(customLocations ?? locationsWithDistance, { take, sortMode }, currentLocation?.id);
}

/** In alphabetical order the site where the user is still comes first. */
export function sortAndTakeLocations(
  locations: SiteWithDistance[],
  { take, sortMode }: Omit<SortAndTakeOptions, 'customLocations'>,
  currentId?: number,
) {
  const sorted = sortMode === 'ALPHABETICAL' ? [...locations].sort(compare) : locations;
  return take && take > 0 ? sorted.slice(0, take) : sorted;

  function compare(one: SiteWithDistance, other: SiteWithDistance) {
    return (
      Number(other.id === currentId) - Number(one.id === currentId) ||
      compareTexts(getSortName(one), getSortName(other))
    );
  }
}

const getSortName = ({ name, internal_name__c }: SiteWithDistance) => name ?? internal_name__c ?? '';
