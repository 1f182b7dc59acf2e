import { DynamicSql, type EAddOnType } from '@/common';
import { useDynamicApi, useFetchDataWithDependencies, useRetryWhileMissing } from '@/core';

interface ActivityRow {
  washType?: { name?: string | null; display_name?: string | null } | null;
  mobileUserActivityWashTypeAddOnAvailable?:
    | { washTypeAddOnAvailable?: { addOn?: { name?: string | null; type?: EAddOnType | null } | null } | null }[]
    | null;
}

/** The wash behind one of a session's activities, read again with each newer copy of the session. */
export function useSessionWash(activityId: string | null | undefined, lastUpdated: string | undefined) {
  const { dynamic } = useDynamicApi();
  const { data, error, loading, retry } = useFetchDataWithDependencies(
    async () => ({ activityId, row: activityId ? (await dynamic<ActivityRow>(queryWash(activityId)))[0] : undefined }),
    [activityId, lastUpdated],
    { followsAccount: false },
  );
  // What the car before had goes at once.
  const present = data?.activityId === activityId ? data : null;
  useRetryWhileMissing({ data: present, error, retry });

  return {
    loading,
    washTypeName: present?.row?.washType?.display_name || present?.row?.washType?.name || undefined,
    addOns: present?.row?.mobileUserActivityWashTypeAddOnAvailable?.map(({ washTypeAddOnAvailable }) => ({
      name: washTypeAddOnAvailable?.addOn?.name ?? '',
      type: washTypeAddOnAvailable?.addOn?.type,
    })),
  };
}

function queryWash(activityId: string) {
  return new DynamicSql('mobileUserActivity', activity =>
    activity
      .addCondition(activity.eq('external_id__c', activityId))
      .addJoin('washType', washType => washType.setColumns(['name', 'display_name']).setAlias('washType'))
      .addJoin('mobileUserActivityWashTypeAddOnAvailable', bought =>
        bought.setAlias('muawtaa').addJoin('washTypeAddOnAvailable', available => available.addJoin('addOn')),
      ),
  );
}
