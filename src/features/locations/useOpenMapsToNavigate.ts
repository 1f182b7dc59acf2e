import { useErrorHandler } from '@/core';
import { openMapsApplication } from '@/sdk/maps-application';
import type { Site } from './Site';

export function useOpenMapsToNavigate() {
  const handleError = useErrorHandler();

  return {
    async openMapsToNavigate(site?: Site) {
      if (!site) return;
      const address = [site.street1__c, site.city__c, site.state__c].filter(Boolean).join(', ');
      await openMapsApplication(`${address} ${site.zip_code__c ?? ''}`.trim()).catch(error => handleError(error));
    },
  };
}
