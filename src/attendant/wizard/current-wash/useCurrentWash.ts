import { DynamicSql } from '@/common';
import { useDynamicApi, useFetchDataByKey } from '@/core';
import type { CurrentWashActivity } from './CurrentWashActivity';

export function useCurrentWash(activityId?: string | null) {
  const { dynamic } = useDynamicApi();
  const { data, loading } = useFetchDataByKey(
    activityId || null,
    async id => (await dynamic<CurrentWashActivity>(queryActivity(id)))[0],
    { followsAccount: false },
  );
  return { mobileUserActivity: data ?? undefined, loading };
}

function queryActivity(activityId: string) {
  return new DynamicSql('mobileUserActivity', activity =>
    activity
      .setColumns(['id', 'external_id__c', 'stripe_invoice_url'])
      .addJoin('code')
      .addJoin('location')
      .addCondition(activity.eq('external_id__c', activityId))
      .setLimit(1),
  );
}
