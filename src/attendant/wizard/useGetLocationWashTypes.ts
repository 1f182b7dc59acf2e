import { DynamicSql } from '@/common';
import { useDynamicApi, useFetchDataByKey } from '@/core';

/** What the site itself says of a wash type that it sells. */
export interface LocationWashType {
  wash_type__r__external_id__c: string;
  /** Invites the customer to join instead of paying for this wash. */
  conversion_text?: string | null;
  is_active: boolean;
}

export function useGetLocationWashTypes(washTypeExtIds?: string[], siteExtId?: string | null) {
  const { dynamic } = useDynamicApi();
  const isKnown = !!washTypeExtIds?.length && !!siteExtId;
  const { data, loading } = useFetchDataByKey(
    isKnown ? [siteExtId, ...washTypeExtIds].join() : null,
    () => dynamic<LocationWashType>(describe(washTypeExtIds ?? [], siteExtId ?? '')),
    { followsAccount: false },
  );

  return {
    locationWashTypes: Object.fromEntries((data ?? []).map(row => [row.wash_type__r__external_id__c, row])),
    loading,
  };
}

function describe(washTypeExtIds: string[], siteExtId: string) {
  return new DynamicSql('locationWashTypes', query =>
    query
      .setColumns(['conversion_text', 'wash_type__r__external_id__c', 'is_active'])
      .addCondition(query.in('wash_type__r__external_id__c', washTypeExtIds))
      .addCondition(query.eq('dunbrisk_location__r__external_id__c', siteExtId))
      .addCondition(query.eq('is_active', true)),
  );
}
