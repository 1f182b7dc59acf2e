import { getTown } from '@/common';
import type { Site } from '@/features/locations/Site';

/** The site's address, as it stands on paper. */
export function getAddressLines(site: Site | null | undefined) {
  return [site?.street1__c, site?.street2__c, getTown(site ?? {})].filter(Boolean).join('\n');
}
