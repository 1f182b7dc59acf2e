import type { Site } from '@/features/locations/Site';

/** The site's address, as it stands on paper. */
export function getAddressLines(site: Site | null | undefined) {
  const { street1__c, street2__c, city__c, state__c, zip_code__c } = site ?? {};
  const town = [city__c, [state__c, zip_code__c].filter(Boolean).join(' ')].filter(Boolean).join(', ');
  return [street1__c, street2__c, town].filter(Boolean).join('\n');
}
