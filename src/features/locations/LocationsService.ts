import type { SiteWithDistance } from './Site';

const FEET_PER_METER = 3.28084;

export const LocationsService = {
  /** Whether the user is at the site. */
  isActiveLocationInRadius(site: SiteWithDistance, canUseComingSoonLocations: boolean): boolean {
    const { distanceToUser, radius__c, coming_soon__c } = site;
    if (distanceToUser === undefined || typeof radius__c !== 'number') return false;
    if (coming_soon__c && !canUseComingSoonLocations) return false;
    return distanceToUser <= radius__c / FEET_PER_METER;
  },

  findLocationInRadius<S extends SiteWithDistance>(sites: readonly S[], canUseComingSoonLocations: boolean) {
    return sites.find(site => LocationsService.isActiveLocationInRadius(site, canUseComingSoonLocations));
  },
};
