import { useState } from 'react';
import { DynamicSql, EWashTypeServices } from '@/common';
import { useDynamicApi, useFetchDataByKey } from '@/core';

interface VacuumWashType {
  external_id__c: string;
}

/**
 * The vacuum that a site offers, if it has one, and whether that is still being asked. Away from any site, that of the
 * last one stays.
 */
export function useLocationHasVacuum(siteId?: string | null): [vacuum: VacuumWashType | null, loading: boolean] {
  const { dynamic } = useDynamicApi();
  const [lastSiteId, setLastSiteId] = useState(siteId);
  if (siteId && siteId !== lastSiteId) setLastSiteId(siteId);

  const { data, loading } = useFetchDataByKey(lastSiteId, id => dynamic<VacuumWashType>(createQuery(id)), {
    followsAccount: false,
  });
  return [data?.[0] ?? null, loading];
}

const createQuery = (siteId: string) =>
  new DynamicSql('washTypes', washTypes =>
    washTypes
      .addCondition(washTypes.eq('service__c', EWashTypeServices.Vacuum))
      .addCondition(washTypes.eq('is_active', true))
      .addJoin('locationWashTypes', offers =>
        offers
          .setType('INNER')
          .addCondition(offers.eq('is_active', true))
          .addCondition(offers.eq('dunbrisk_location__r__external_id__c', siteId)),
      ),
  );
