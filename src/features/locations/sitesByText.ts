import type { MapPoint } from '@/sdk/maps';
import type { Site } from './Site';

/**
 * Neighbouring zip codes begin alike. On Android this is all there is without the location permission, which its
 * geocoder wants too.
 */
export function sortByZipCode<S extends Site>(sites: S[], zipCode: string | null | undefined) {
  const likeness = ({ zip_code__c }: S) => countCommonDigits(zipCode ?? '', zip_code__c ?? '');
  return [...sites].sort((one, other) => likeness(other) - likeness(one));
}

function countCommonDigits(one: string, other: string) {
  const difference = [...one].findIndex((digit, index) => digit !== other[index]);
  return difference < 0 ? one.length : difference;
}

/** The place of the site that fits the zip code at the end of an address, else its city. */
export function findSitePlace(address: string, sites: Site[]): MapPoint | undefined {
  const [zipCode] = address.match(/\b\d{5}(-\d{4})?\s*$/) ?? [];
  const isNamed = ({ city__c }: Site) => !!city__c && address.toLowerCase().includes(city__c.toLowerCase());
  // The first digit stands for a part of the country.
  const isInReach = ({ zip_code__c }: Site) => zip_code__c?.[0] === zipCode?.[0];
  const site = zipCode ? sortByZipCode(sites, zipCode).find(isInReach) : sites.find(isNamed);

  const { geolocation__latitude__s: latitude, geolocation__longitude__s: longitude } = site ?? {};
  return typeof latitude === 'number' && typeof longitude === 'number' ? { latitude, longitude } : undefined;
}
