import { useLocationContext } from './LocationContext';

/** Not every site sells memberships. Where the closest one isn't known, there may be one that does. */
export function useSiteSellsPlans() {
  const { closestLocationByGeoLocation: site } = useLocationContext();
  return !site || site.allow_membership_sales === true;
}
