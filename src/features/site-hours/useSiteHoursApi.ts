import { DynamicSql } from '@/common';
import { useDynamicApi } from '@/core';
import type { SiteHours } from './isOpenAt';

export function useSiteHoursApi() {
  const { dynamic } = useDynamicApi();

  return {
    /** Nothing for a site without hours. */
    async getSiteHours(siteId: string) {
      const rows = await dynamic<SiteHours>(
        new DynamicSql('kioskAutomation', automation => automation.addCondition(automation.eq('location_id', siteId))),
      );
      return rows[0];
    },
  };
}
