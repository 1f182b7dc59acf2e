import { DynamicSql } from '@/common';
import { useDynamicApi, useFetchDataByKey } from '@/core';

interface PosPlanImported {
  id: string;
  /** The tag on the windshield. */
  rfid?: string | null;
}

/** A plan that was taken over from the operator's earlier system. */
export function useGetPosImportedPlan(posPlanImportedId?: string | null) {
  const { dynamic } = useDynamicApi();
  const { data, loading, retry } = useFetchDataByKey(
    posPlanImportedId || null,
    id => dynamic<PosPlanImported>(new DynamicSql('posPlansImported', plans => plans.addCondition(plans.eq('id', id)))),
    { followsAccount: false },
  );
  return { posImportedPlanData: data?.[0], loading, retry };
}
