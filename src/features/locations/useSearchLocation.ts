import { useState } from 'react';
import { useLatestRequest } from '@/core';
import { findPlace } from '@/sdk/geocoding';
import type { MapPoint } from '@/sdk/maps';
import type { Site } from './Site';
import { findSitePlace } from './sitesByText';

/** Finds the place that a text names, whenever it is asked to. Where the device looks nothing up, it is that of a site. */
export function useSearchLocation(searchText: string, sites: Site[]) {
  const [coordsFromSearch, setCoords] = useState<MapPoint>();
  const [loadingCoordsFromSearch, setLoading] = useState(false);
  const searches = useLatestRequest();

  const setCoordsFromSearch = (coords?: MapPoint) => {
    searches.outdate();
    setLoading(false);
    setCoords(coords);
  };

  return {
    /** The last place that was found. */
    coordsFromSearch,
    loadingCoordsFromSearch,
    /** Ends a search that is still running. */
    setCoordsFromSearch,

    /** Answers the place, `null` when there is none, and nothing when the search was overtaken. */
    async retryGetCoordsFromSearch() {
      const isLatest = searches.begin();
      setLoading(true);
      const place = await findPlace(searchText).catch(() => findSitePlace(searchText, sites));
      if (!isLatest()) return undefined;

      setLoading(false);
      if (place) setCoords(place);
      return place ?? null;
    },
  };
}
